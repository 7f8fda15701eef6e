// The real keyboard, mouse, touch screen and gamepads: hands what they do to Input's entrance.
#pragma once
#include <string>
#include <string_view>

#include "platform/input/Key.h"

namespace platform::Devices {

void Open();  // gamepads; the window brings the rest
void Close();
// By what is printed on it; where that is none of our keys, by what stands at that place on an English
// keyboard. Both in SDL's numbers: SDLK_… and SDL_SCANCODE_…. Some letters are found by their place alone, or
// W A S D would lie scattered on a French keyboard; with Control held, no letter is.
Key FindKey(int sign, int place, bool withControl = false);
// What the player's keyboard has printed on the key that FindKey takes for this letter: "Z" for "W" on a
// French one. Other names of keys stay.
std::string PrintedOn(std::string_view key);
// Before Input::BeginFrame, and the more often in between, the better we know when a key went down. It also
// notices that the window should close. An automatic player's presses don't grow older while a slow frame is
// made: its frames last as long as they say.
void Poll(bool isRealTime = true);

// False while the player is in another window. At least one frame sees this, even if the window was minimised
// and the game stood still meanwhile. Without a window it is always true.
bool HasFocus();
void ChangeFocus(bool gained);  // by the system, or by a script

}  // namespace platform::Devices
