// The one control that keys and gamepad work on, with the ring around it.
//     Focus::Set(keepButton);                  Focus::Move(Direction::Down);
#pragma once
#include <vector>

#include "platform/ui/Control.h"

namespace platform::Focus {

Control* Get();
void Set(Control* control);  // none takes it away
void Move(Direction direction);  // to the nearest control in that direction
void Press();                    // as a click on it
void ShowRing(bool shown);       // it shows after keys or gamepad, and hides when the mouse moves
bool IsRingShown();

// While a panel is set, the focus stays in it: an open popup. The last one set counts; when it is gone or
// closed, the one before does, and the focus returns to where it was there.
void Enter(Widget& panel);
void Leave(Widget& panel);
std::vector<Control*> Controls();  // all that can have the focus now

// Arrows, Tab, Return, Escape and the gamepad move the focus by themselves, unless the game does it.
void SetAutomatic(bool automatic);

}  // namespace platform::Focus
