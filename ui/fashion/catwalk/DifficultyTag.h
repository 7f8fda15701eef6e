// How hard a fashion show is, in words and colour.
#pragma once
#include "simulation/shops/fashion/ModaCatwalkDAO.h"

namespace platform {
class Tag;
}

void ShowDifficulty(platform::Tag& tag, ModaCatwalkDAO::EDifficulty difficulty);
