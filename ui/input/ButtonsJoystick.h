// The parts of a gamepad that can be shown as a picture.
#pragma once

#include "platform/core/Enum.h"

// clang-format off
ENUM(ButtonsJoystick, int, ButtonY, ButtonB, ButtonA, ButtonX, DPad, DPadUp, DPadRight, DPadDown, DPadLeft, RB, RT, RButton,
    LB, LT, LButton, LStick, LeftStickVertical, LeftStickHorizontal, RStick, RightStickVertical, RightStickHorizontal,
    Start, Back)
// clang-format on
