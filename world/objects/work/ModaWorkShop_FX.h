// Marks what is seen only while somebody works at a workshop.
#pragma once
#include "platform/scene/Component.h"

class ModaWorkShop_FX : public platform::Component {};
