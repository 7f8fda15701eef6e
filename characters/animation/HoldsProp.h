// While a body is in this state, it has something in its right hand, or between both.
//     state repair  hook HoldsProp prop=props/screwdriver
#pragma once
#include <string>

#include "platform/animation/StateHook.h"

class HoldsProp : public platform::StateHook {
public:
    std::string prop;          // a template
    bool inBothHands = false;  // as one holds a gamepad
    bool inLeftHand = false;

    void PassTo(platform::SceneObject& hand);  // for the rest of the state

    void OnStateEnter(platform::Animator& body, const platform::Animator::State& state, int layer) override;
    void OnStateExit(platform::Animator& body, const platform::Animator::State& state, int layer) override;

private:
    platform::Ref<platform::SceneObject> held_;
};
