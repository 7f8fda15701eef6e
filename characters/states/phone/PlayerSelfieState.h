// Holds the phone up and poses, until the selfie is taken or given up.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerSelfieState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void TakeNextLook();
    void Pose();

    bool _once = false;  // the camera has been switched on
    platform::vec3 original{0};
};
