// Walks somebody with the keys.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class ControllerTest : public platform::Component {
public:
    platform::vec3 getHitPoint(platform::vec3 pos) const;  // of the ground, under that place of the screen

    void Start() override;
    void Update() override;
};
