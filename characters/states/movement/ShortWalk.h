// A few steps in the middle of something: from where one takes a thing to where one uses it, and back.
//     walk_.Begin(place);   ...each frame:   if (walk_.GoesOn()) return;
#pragma once
#include "characters/states/movement/BaseWalkingState.h"

class ShortWalk : public BaseWalkingState {
public:
    using BaseWalkingState::BaseWalkingState;

    void Begin(platform::vec3 goal);
    bool GoesOn();  // false once one stands there

private:
    platform::vec3 goal_{0};
    bool isTurning_ = false, isThere_ = true;
};
