// Sits in a cinema seat.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Math.h"

class TActionObject;

class PlayerButacaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    platform::Ref<TActionObject> seat_;  // none if somebody else was faster
    platform::vec3 stand_{0};
    bool sits_ = false;
};
