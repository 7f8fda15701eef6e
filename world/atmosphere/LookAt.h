// Always turns to the camera.
#pragma once
#include "platform/scene/Component.h"

class LookAt : public platform::Component {
public:
    void LateUpdate() override;
};
