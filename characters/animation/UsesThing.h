// While a body is in this state, the thing that the person uses shows it: its Animator counts its "users".
//     state sleep  hook UsesThing
#pragma once
#include "platform/animation/StateHook.h"

class UsesThing : public platform::StateHook {
public:
    void OnStateEnter(platform::Animator& body, const platform::Animator::State& state, int layer) override;
    void OnStateExit(platform::Animator& body, const platform::Animator::State& state, int layer) override;
    void OnDisable() override;

private:
    void LetGo();
    platform::Ref<platform::Animator> thing_;
};
