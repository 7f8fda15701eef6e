// One end of some stairs: tells them who leaves there.
#pragma once
#include "platform/scene/Component.h"

class TStairs;

class StairsTrigger : public platform::Component {
public:
    void OnTriggerExit(platform::Collider& other) override;

    bool isUp = false;
    platform::Ref<TStairs> stairs;
};
