// Where a box of the guide covers nothing that one reads or presses.
#pragma once
#include <initializer_list>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class Widget;
}  // namespace platform

// On a widget that is empty at times, as the hand between two clips: it is never free.
class FillsAgain : public platform::Component {};

class FreeRoom {
public:
    // Around all that the screen shows now, but for what is `spared` and all that this is part of.
    explicit FreeRoom(std::initializer_list<const platform::Widget*> spared);

    void Take(const platform::Rect& place);  // as if a button lay there

    // How much would lie under it: square design pixels of texts and pictures, and more for buttons.
    float Covered(const platform::Rect& place) const;

    struct Place {
        platform::vec2 corner;
        float covered;
    };
    // Where a box of that size covers least, panels too; of such places the one next to `wish`.
    Place Nearest(platform::vec2 size, platform::vec2 wish) const;

private:
    struct Thing {
        platform::Rect place;
        float weight;  // of a square pixel
    };
    static float Cost(const std::vector<Thing>& things, const platform::Rect& place, float enough);

    std::vector<Thing> things_;
    // The panels they stand on, and what lies below a veil: rather beside one than on its free part.
    std::vector<Thing> grounds_;
};
