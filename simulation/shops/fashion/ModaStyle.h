// Styles of clothes. The genres of fashion have these ids in Gaming_genre.
#pragma once
#include "platform/core/Enum.h"

ENUM(ModaStyle, int, None = -1, Basic = 31, Formal, Boho, Rock, Sporty, Psychodelic, Costume)
