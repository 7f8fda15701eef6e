// The seasons of the real year in which the game dresses up. The tables store these numbers.
#pragma once

#include "platform/core/Enum.h"

ENUM(SeasonName, int, None, Halloween, Christmas, Easter, Lunar, Summer, Autumn, Spring)
