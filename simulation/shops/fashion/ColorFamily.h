// The colours that every shade belongs to, by the names that Cloth_color gives them.
#pragma once
#include "platform/core/Enum.h"

ENUM(ColorFamily, int, color_red_hex, color_blue_hex, color_yellow_hex, color_white_hex, color_black_hex,
     color_green_hex, color_orange_hex, color_pink_hex, color_violet_hex, color_beige_hex, color_gray_hex,
     color_turquoise_hex, color_brown_hex)
