// Dyes a piece of clothing.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Routine.h"

class PlayerDyeingClothState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    float GetLeftTime() const { return LeftTime; }
    float MaxTime() const;

    float LeftTime = 0;  // seconds at the game's normal speed

private:
    static platform::Routine Repositioning(platform::Ref<PlayerDyeingClothState> self);
};
