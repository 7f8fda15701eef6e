// Walks somebody with the keys, as the camera sees the ground.
#pragma once
#include "platform/scene/Component.h"

class ControllerTest : public platform::Component {
public:
    void Update() override;
};
