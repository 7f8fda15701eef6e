// Where a box of the guide covers nothing that one reads or presses.
#pragma once
#include <initializer_list>

namespace platform {
struct Rect;
class Widget;
}  // namespace platform

namespace FreeRoom {

// How much would lie under it: square design pixels of texts and pictures, and more for buttons. What is
// `spared`, and all that this is part of, doesn't count.
float Covered(const platform::Rect& place, std::initializer_list<const platform::Widget*> spared);

}  // namespace FreeRoom
