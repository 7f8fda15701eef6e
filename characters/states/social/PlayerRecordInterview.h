// Interviews somebody for a video.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerRecordInterview : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
