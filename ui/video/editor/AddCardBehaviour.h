// On the state in which a new card flies in: tells its box when it has landed.
#pragma once
#include "platform/animation/StateHook.h"

class AddCardBehaviour : public platform::StateHook {
public:
    void OnStateExit(platform::Animator& animator, const platform::Animator::State& state,
                     int layer) override;
};
