// Tumbles.
#pragma once
#include "platform/scene/Component.h"

class Rotation : public platform::Component {
public:
    void Update() override;
};
