// Where a box of the guide covers nothing that one reads or presses.
#pragma once
#include <initializer_list>

namespace platform {
struct Rect;
class Widget;
}  // namespace platform

namespace FreeRoom {

// How much would lie under it: square design pixels of texts and pictures, and several times that for
// buttons. What `spared` is part of doesn't count, nor does the guide itself.
float Covered(const platform::Rect& place, const platform::Widget* spared = nullptr);

}  // namespace FreeRoom
