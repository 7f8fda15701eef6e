// The games of arcade machines. None: any of them.
#pragma once
#include "platform/core/Enum.h"

ENUM(MiniGameType, int, None, SpaceInvaders, LunarLander)
