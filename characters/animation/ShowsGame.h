// While a body is in this state, the television or monitor before it shows the game that the person plays.
//     state anim_pc_play  hook ShowsGame
#pragma once
#include "platform/animation/StateHook.h"

class ShowsGame : public platform::StateHook {
public:
    void OnStateEnter(platform::Animator& body, const platform::Animator::State& state, int layer) override;
    void OnStateExit(platform::Animator& body, const platform::Animator::State& state, int layer) override;
    void OnDisable() override;

private:
    void SwitchOff();
    platform::Ref<platform::SceneObject> shown_;
};
