// What automatic players do with mouse, keys and gamepad. Each takes the frames that a quick hand needs.
#pragma once
#include <string>
#include <string_view>

#include "platform/core/Math.h"
#include "platform/core/Routine.h"

namespace platform::Hands {

void Hold(std::string_view keys);  // "Escape", "LeftControl+A", "Pad.B"
void LetGo(std::string_view keys);
Routine Press(std::string keys, float seconds = 0);

void UseFinger(bool finger);  // on a touch screen, from now on; else the mouse
void MoveTo(vec2 spot);
void Grab();  // what it points at
void Release();
Routine PointAt(vec2 spot);
Routine Click();  // where it points
Routine ClickAt(vec2 spot);
Routine DropAt(vec2 spot);      // what is held
Routine Scroll(float notches);  // up, where it points

int CountPresses();  // of buttons and keys, until now: how much work something is

}  // namespace platform::Hands
