// Designs an outfit.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Routine.h"

class EventCreateModaSet_Think;
class EventCreateModaSet_ThinkDirect;

class PlayerCreateModaSetState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void OnGoToThink(const EventCreateModaSet_Think& message);
    void OnGoToThinkDirect(const EventCreateModaSet_ThinkDirect& message);

private:
    static platform::Routine reposicionar(platform::Ref<PlayerCreateModaSetState> self);
};
