// Hears where the model's walk is: quick tests on the way, and the end.
#pragma once
#include "platform/animation/StateHook.h"

class ModaPasarelaBehaviour : public platform::StateHook {
public:
    void OnStateEnter(platform::Animator& animator, const platform::Animator::State& state,
                      int layer) override;
};
