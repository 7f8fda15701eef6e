// What one model of phone looks like: its case, with a hole for the screen.
#pragma once
#include "platform/scene/Component.h"
#include "platform/ui/Length.h"
#include "platform/ui/Style.h"

namespace platform {
class Panel;
}

class PhoneBody : public platform::Component {
public:
    void Hold(platform::Panel& screen) const;

    // ---- Set by its template.
    platform::Sides glass;  // how far the screen stays from the case's top and bottom
    float glassCorners = 0;
    platform::Tone wallpaper, wallpaperBelow;
};
