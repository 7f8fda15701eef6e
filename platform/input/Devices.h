// The real keyboard, mouse, touch screen and gamepads: hands what they do to Input's entrance.
#pragma once

namespace platform::Devices {

void Open();  // gamepads; the window brings the rest
void Close();
// Before Input::BeginFrame, and the more often in between, the better we know when a key went down. It also
// notices that the window should close. An automatic player's presses don't grow older while a slow frame is
// made: its frames last as long as they say.
void Poll(bool isRealTime = true);

}  // namespace platform::Devices
