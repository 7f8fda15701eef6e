// Measures whether the machine is fast enough to outline what lies under the pointer.
#pragma once
#include "platform/scene/Component.h"

class PostprocessingListener : public platform::Component {
public:
    static bool mayOutline;  // whoever outlines things asks here
    void Update() override;

private:
    static constexpr int leastRate = 20;  // frames a second
    float timeFps = 0;                    // seconds measured so far
    float sumOfRates_ = 0;                // a single hitch hardly counts in their average
    int frames_ = 0;
};
