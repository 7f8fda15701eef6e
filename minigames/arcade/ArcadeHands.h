// What the player's hands ask of an arcade game, whether they hold keys, a gamepad or the mouse. A finger
// does as the mouse does, unless the game has buttons for fingers.
#pragma once
#include <optional>

#include "platform/core/Math.h"

struct ArcadeHands {
    void Update(bool hasTouchButtons);  // every frame

    platform::vec2 stick{0};                // arrows, A D S W, the stick or the cross; up is positive
    bool acts = false;                      // space, enter, A or the left mouse button is held
    bool hasActed = false;                  // pressed in this frame
    std::optional<platform::vec2> pointer;  // pixels of the window, while the mouse leads
    bool areFingers = false;                // which need the game's buttons
};
