// The one control that keys and gamepad work on, with the ring around it.
//     Focus::Set(keepButton);                  Focus::Move(Direction::Down);
#pragma once
#include <vector>

#include "platform/ui/Control.h"

namespace platform::Focus {

Control* Get();
void Set(Control* control);      // none takes it away; a list scrolls to it
void Touch(Control& control);    // sets it, too; the list stays as it is under the pointer
void Move(Direction direction);  // to the nearest control in that direction
void Press();                    // as a click on it
void ShowRing(bool shown);       // it shows after keys or gamepad, and hides when the mouse moves
bool IsRingShown();
bool IsPadInUse();  // the last thing used was a gamepad

// While a panel is entered, the focus stays in it, as in an open popup. When it is left or gone, the one
// before counts again, and the focus returns to where it was there.
void Enter(Widget& panel);
void Leave(Widget& panel);
std::vector<Control*> Controls();  // all that can have the focus now
Control* First();  // where to begin: nobody opens a screen to leave it by the arrow that stands first

// Arrows, Tab, Return, Escape and the gamepad move the focus by themselves, unless the game does it. While
// the ring is hidden, the first of them only shows it.
void SetAutomatic(bool automatic);

void Update();  // by Interface

// The same ring on everything: around a box with corners of that radius.
void PaintRing(Painter& painter, const Rect& box, float radius);
void PaintRing(Painter& painter, const Canvas& canvas);  // where it is now, if it is on that canvas

}  // namespace platform::Focus
