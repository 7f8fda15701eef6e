// One thing that a character can be in the middle of. Each character has one object of every state, made once
// and used again and again: OnEnterState sets back what it needs.
#pragma once
#include <string_view>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

class PlayerStateManager;
namespace platform {
class SceneObject;
}

class BasePlayerState : public platform::Object {
public:
    explicit BasePlayerState(PlayerStateManager& manager) : manager(manager) {}

    virtual void OnUpdate() {}  // every frame while it is the current one
    virtual void OnEnterState() {}
    virtual void OnExitState() {}

    // Turns the character a little; true once it faces that way.
    bool RotateUpdate(platform::quat wanted);
    // The same on a spot: steps onto it and looks along it.
    bool StandAt(const platform::SceneObject& spot);
    // Stands at rest and looks at the partner, if there is one.
    bool ReadyToStartAnimation(const PlayerStateManager* partner) const;
    bool ReadyToStartDuo() const;
    // Ends whatever that character is doing.
    static void ForceEndState(PlayerStateManager& character);

    // A step towards a spot, and towards looking along it. Rates are a second's.
    void PullTo(const platform::SceneObject& spot, float moveRate, float turnRate);
    void StepTowards(platform::vec3 place, float rate);  // never quicker than one walks
    void TurnTo(platform::quat wanted, float rate);
    // The body shows a state with that tag and isn't on its way to another one.
    bool IsBodyAtRest(std::string_view tag) const;
    bool IsOnFoot() const;  // stands, or steps round on the spot

    PlayerStateManager& manager;  // whose state it is
};
