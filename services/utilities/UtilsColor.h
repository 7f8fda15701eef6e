// Colours as hue, saturation and value, and prices in green or red.
#pragma once

#include "platform/core/Math.h"

namespace platform {
class Label;
}  // namespace platform

struct UtilsColor {
    static void RGBToHSV(platform::Colour rgbColor, float& H, float& S, float& V);  // 0 to 1
    static platform::Colour HSVToRGB(float H, float S, float V);
    // Red if the player can't pay it.
    static void SetPriceAndColor(platform::Label& textPrice, float price);
};
