// How close the player and somebody are.
#pragma once
#include "platform/scene/Component.h"

class VidstarController;

class UIMyInfoRelation : public platform::Component {
public:
    void SetRelation(VidstarController& vidstar);
};
