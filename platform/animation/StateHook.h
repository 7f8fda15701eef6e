// Code that runs when an Animator enters or leaves a state. A line in the controller attaches it:
//     state idle
//         hook IdleSound sound=hum volume=0.5          the class's name, then its fields
// Derive from it and register it like any component, with COMPONENT(IdleSound, sound, volume). Each Animator
// gets one of its own for each such line, as a component of its object.
#pragma once
#include "platform/animation/Animator.h"

namespace platform {

class StateHook : public Component {
public:
    virtual void OnStateEnter(Animator& animator, const Animator::State& state, int layer) {}
    virtual void OnStateUpdate(Animator& animator, const Animator::State& state, int layer) {
    }  // every frame between
    virtual void OnStateExit(Animator& animator, const Animator::State& state, int layer) {}
};

}  // namespace platform
