// Walks in, stays for a while and leaves; the player gets a headache.
#pragma once
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class PlayerStateManager;

class AI_Xaxa : public platform::Component {
public:
    void OnEnable() override;

    platform::Ref<PlayerStateManager> manager;

private:
    static platform::Routine cUpdate(platform::Ref<AI_Xaxa> self);
};
