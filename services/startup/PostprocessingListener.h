// On the camera of a house: measures whether the machine is fast enough to outline what lies under the
// pointer.
#pragma once
#include "platform/scene/Component.h"

class PostprocessingListener : public platform::Component {
public:
    static bool mayOutline;  // whoever outlines things asks here
    void Start() override;
    void Update() override;

private:
    static constexpr int leastRate = 20;  // frames a second
    float measured_ = 0;                  // seconds
    int frames_ = 0;
};
