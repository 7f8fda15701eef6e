// Which part of the year clothes are for.
#pragma once
#include "platform/core/Enum.h"

ENUM(ModaSeason, int, None = -1, Winter, MidSeason, Summer)
