// Opens the parcel at the door.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerBoxOpenState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
