// Hangs on the idle state of the people's controllers and tells the character that it stands at rest.
#pragma once
#include "platform/animation/StateHook.h"

class PlayerStateManager;

class PlyerStateIdle_Behaviour : public platform::StateHook {
public:
    platform::Ref<PlayerStateManager> psm;  // found once

    void OnStateEnter(platform::Animator& animator, const platform::Animator::State& state,
                      int layer) override;
};
