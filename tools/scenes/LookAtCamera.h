// Always looks straight at the camera of the house.
#pragma once
#include "platform/scene/Component.h"

class LookAtCamera : public platform::Component {
public:
    void Update() override;
};
