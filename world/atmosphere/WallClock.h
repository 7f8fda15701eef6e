// A clock whose hands show the game's hour.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class WallClock : public platform::Component {
public:
    void Start() override;
    void Update() override;

private:
    Node hour_, minute_;
    int shown_ = -1;  // minutes since midnight
};
