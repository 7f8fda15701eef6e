// A price that can't be paid: its button is red, and can't be pressed. Shops, which say why, only make it
// red.
#pragma once

namespace platform {
class Button;
}

void SetTooDear(platform::Button& button, bool isTooDear, bool isOffered = true);
