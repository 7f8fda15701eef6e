// Keys by what is printed on them under the player's own layout, except a few letters: see Devices::FindKey.
#pragma once
#include "platform/core/Enum.h"

namespace platform {

// clang-format off
ENUM(Key, short, None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Escape, Return, Space, Tab, Backspace, Delete, Insert, Home, End, PageUp, PageDown,
    Left, Right, Up, Down,
    LeftShift, RightShift, LeftControl, RightControl, LeftAlt, RightAlt, LeftCommand, RightCommand,
    Keypad0, Keypad1, Keypad2, Keypad3, Keypad4, Keypad5, Keypad6, Keypad7, Keypad8, Keypad9,
    KeypadPlus, KeypadMinus, KeypadTimes, KeypadDivide, KeypadPoint, KeypadEnter,
    Comma, Point, Semicolon, Quote, Slash, Backslash, Minus, Equals, LeftBracket, RightBracket, Backquote,
    PrintScreen, Pause, CapsLock, Menu, Other)

ENUM(PadButton, short, None,
    A, B, X, Y, Back, Guide, Start, LeftStick, RightStick, LeftShoulder, RightShoulder, Up, Down, Left, Right)
ENUM(PadAxis, short, LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger)
// clang-format on

}  // namespace platform
