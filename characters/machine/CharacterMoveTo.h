// Whether a character finds its own way over the floor, or stays where a chair or a machine holds it, and
// others walk around it.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class NavAgent;
class NavObstacle;
}  // namespace platform

class CharacterMoveTo : public platform::Component {
public:
    void MakeAgent();  // walks by itself
    void Disable();    // is held by something
    platform::NavAgent* GetAgent() const { return agent.Get(); }
    platform::NavObstacle* GetObtacle() const { return obstacle.Get(); }

    platform::Ref<platform::NavAgent> agent;  // both are found on the same object
    platform::Ref<platform::NavObstacle> obstacle;

    void Awake() override;
};
