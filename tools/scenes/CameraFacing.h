// Turns to the camera, but stays upright.
#pragma once
#include "platform/scene/Component.h"

class CameraFacing : public platform::Component {
public:
    void Awake() override;
    void Update() override;
};
