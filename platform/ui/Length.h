// Sizes and distances of widgets, in design pixels.
#pragma once
#include "platform/core/Math.h"

namespace platform {

struct FieldText;

// "240", "content" (as big as what is in it), "fill" (what is left), "fill 2" (a double share), "50%" (of the
// parent)
struct Length {
    enum class Kind { Content, Pixels, Fill, Percent };
    constexpr Length() = default;
    constexpr Length(float pixels) : kind(Kind::Pixels), amount(pixels) {}
    constexpr Length(Kind kind, float amount = 1) : kind(kind), amount(amount) {}
    friend bool operator==(const Length&, const Length&) = default;

    Kind kind = Kind::Content;
    float amount = 0;
};
constexpr Length fill(Length::Kind::Fill), content;
void ReadField(Length& field, const FieldText& from);

// "8", "8 16" (above and below, left and right) or "8 16 4 16" (above, right, below, left)
struct Sides {
    constexpr Sides() = default;
    constexpr Sides(float all) : top(all), right(all), bottom(all), left(all) {}
    constexpr Sides(float vertical, float horizontal)
        : top(vertical), right(horizontal), bottom(vertical), left(horizontal) {}
    constexpr Sides(float top, float right, float bottom, float left)
        : top(top), right(right), bottom(bottom), left(left) {}
    vec2 Size() const { return {left + right, top + bottom}; }
    Rect Inside(const Rect& r) const;
    friend bool operator==(const Sides&, const Sides&) = default;

    float top = 0, right = 0, bottom = 0, left = 0;
};
void ReadField(Sides& field, const FieldText& from);

// The radii of the four corners: "18", or "18 18 0 0" from the upper left one clockwise. What is
// bigger than half the height makes a pill or a circle.
struct Corners {
    constexpr Corners() = default;
    constexpr Corners(float all) : topLeft(all), topRight(all), bottomRight(all), bottomLeft(all) {}
    constexpr Corners(float topLeft, float topRight, float bottomRight, float bottomLeft)
        : topLeft(topLeft), topRight(topRight), bottomRight(bottomRight), bottomLeft(bottomLeft) {}
    Corners Grown(float by) const;  // those that are 0 stay sharp
    friend bool operator==(const Corners&, const Corners&) = default;

    float topLeft = 0, topRight = 0, bottomRight = 0, bottomLeft = 0;
};
constexpr float round = 10000;  // a radius for pills and circles
void ReadField(Corners& field, const FieldText& from);

}  // namespace platform
