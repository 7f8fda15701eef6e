// Hides its object as soon as it is there: for what only helps to build a scene.
#pragma once

#include "platform/scene/Component.h"

class HideOnPlay : public platform::Component {
public:
    void Awake() override;
};
