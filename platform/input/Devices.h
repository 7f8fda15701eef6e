// The real keyboard, mouse, touch screen and gamepads: hands what they do to Input's entrance.
#pragma once

namespace platform::Devices {

void Open();  // gamepads; the window brings the rest
void Close();
void Poll();  // once a frame, before Input::BeginFrame; also notices that the window should close

}  // namespace platform::Devices
