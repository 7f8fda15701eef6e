// Which colour the notes of a level have in these tools.
#pragma once
#include "platform/core/Math.h"

inline platform::Colour ColourOfLevel(int level) {
    return level == 1   ? platform::Colour{0, 1, 0}
           : level == 2 ? platform::Colour{1, .92156863f, .015686275f}
                        : platform::Colour{1, 0, 0};
}
