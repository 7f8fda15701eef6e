// What somebody does whom the player doesn't steer. Each has one behaviour, which gives the character its
// orders.
#pragma once
#include "platform/scene/Component.h"

class PlayerStateManager;
class TFloor;

class AI_Base : public platform::Component {
public:
    virtual void Init();       // once, when it has been attached
    virtual void ForceWalk();  // to a free spot of the dance floor

    platform::Ref<PlayerStateManager> manager;
    platform::Ref<TFloor> floor;
    bool autoExit = false;   // leaves after timeExit
    float timeExit = 0;      // game days
    bool exitNow = false;    // leaves at once
    bool forceMove = false;  // has just stopped using something: makes room first
};
