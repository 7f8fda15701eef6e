// The buttons on the screen with which minigames are played by touch.
#pragma once
#include "platform/core/Enum.h"

ENUM(HandlerButtonType, int, HBT_UP, HBT_DOWN, HBT_LEFT, HBT_RIGHT, HBT_FIRE)
