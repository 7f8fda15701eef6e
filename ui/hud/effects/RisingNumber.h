// A change of a number on the HUD: it drifts off beside that number, green or red.
#pragma once
#include <cstdint>

namespace platform {
class Widget;
}

namespace RisingNumber {

void Show(platform::Widget& beside, std::int64_t change);
void ShowMoney(platform::Widget& beside, float change);

}  // namespace RisingNumber
