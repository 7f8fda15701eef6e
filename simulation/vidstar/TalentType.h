// Upgradable talents cost talent points, automatic ones come with the level.
#pragma once
#include "platform/core/Enum.h"

ENUM(TalentType, int, UPGRADABLE = 1, AUTOMATIC = 2)
