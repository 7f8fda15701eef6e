// Shows the `tooltip` of the widget that the pointer rests on, or that has the focus.
// The first of several lines is its title.
#pragma once

namespace platform::Tooltips {

void Update();  // by Interface
void Hide();

}  // namespace platform::Tooltips
