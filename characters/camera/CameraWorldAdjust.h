// Stays where the camera of the house is.
#pragma once
#include "platform/scene/Component.h"

class CameraMove;

class CameraWorldAdjust : public platform::Component {
public:
    platform::Ref<CameraMove> camMove;
    void LateUpdate() override;
};
