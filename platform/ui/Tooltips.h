// Shows the `tooltip` of the widget that the pointer rests on, or that has the focus. Without one, a text
// that had to be cut there is told whole. The first of several lines is its title.
#pragma once
#include "platform/scene/Component.h"

namespace platform {

// On a widget that stands in a column or on a panel of its own: its tooltip comes beside that and covers none
// of the others.
class TipAside : public Component {
public:
    float fromBelow = 8;  // so far it stays from the lower edge of the screen, where more may stand beside it
};

namespace Tooltips {

void Update();  // by Interface
void Hide();

}  // namespace Tooltips
}  // namespace platform
