// A floor, or a whole room: a click that nothing else wanted sends the player to that spot, or near it.
#pragma once
#include "platform/scene/Component.h"

class WalkHere : public platform::Component {
public:
    void OnPointerClick(platform::PointerEvent& event) override;
};
