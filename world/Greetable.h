// Somebody whom the player walks up to and talks with after a click.
#pragma once
#include "platform/scene/Component.h"

class Greetable : public platform::Component {
public:
    void OnPointerClick(platform::PointerEvent& event) override;
};
