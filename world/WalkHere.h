// A floor: a click sends the player to that spot.
#pragma once
#include "platform/scene/Component.h"

class WalkHere : public platform::Component {
public:
    void OnPointerClick(platform::PointerEvent& event) override;
};
