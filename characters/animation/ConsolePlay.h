// On a console, a tablet or a handheld: how it gets into somebody's hands, and back. Two who play together
// need two gamepads: the second one is a copy.
#pragma once
#include "platform/scene/Component.h"
#include "services/utilities/TransformCopy.h"

namespace platform {
class SceneObject;
}  // namespace platform
class PlayerStateManager;

class ConsolePlay : public platform::Component {
public:
    platform::Ref<platform::SceneObject> mando;  // the gamepad of a console
    bool beingUsed = false;

    void Grab(PlayerStateManager& holder);
    void GrabCopy(PlayerStateManager& holder);
    void Leave();
    void LeaveCopy();
    void GrabIpad(PlayerStateManager& holder);
    void GrabIpadCopy(PlayerStateManager& holder);
    void LeaveTabletCopy();
    void GrabPortable(PlayerStateManager& holder);
    void GrabPortableCopy(PlayerStateManager& holder);
    void LeavePortableCopy();
    void LeaveNonPad();  // back to its place in the house

    void Start() override;

private:
    using Node = platform::Ref<platform::SceneObject>;
    void Take(const Node& hand);
    static void Drop(Node& copy);

    TransformCopy padPlace_, place_;  // where the gamepad lay, and the tablet or handheld itself
    Node copyMando, copyTablet, portableCopy;
};
