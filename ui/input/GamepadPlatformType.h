// The family of the connected gamepad: decides which pictures of buttons are shown.
#pragma once

#include "platform/core/Enum.h"

ENUM(GamepadPlatformType, int, None, PS4, Xbox, SwitchJoycon, SwitchPro, Steam)
