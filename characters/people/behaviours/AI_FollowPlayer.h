// Keeps near the player.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Routine.h"

class AI_FollowPlayer : public AI_Base {
public:
    void Init() override;

private:
    static platform::Routine cUpdate(platform::Ref<AI_FollowPlayer> self);
    static platform::Routine cStep(platform::Ref<AI_FollowPlayer> self);
};
