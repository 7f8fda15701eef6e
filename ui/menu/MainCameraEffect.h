// The menu's camera leans after the pointer.
#pragma once
#include "platform/scene/Component.h"

class MainCameraEffect : public platform::Component {
public:
    float speed = 10, maxX = 200, maxY = 200;
    void Start() override;
    void Update() override;
};
