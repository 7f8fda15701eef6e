// On a console, a tablet or a handheld: how it lies in somebody's hands, and how it gets back.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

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
    platform::vec3 originalPosition{0}, consoleOriginalPos{0};
    platform::quat originalrotation{1, 0, 0, 0}, consoleOriginalRot{1, 0, 0, 0};
    platform::Ref<platform::SceneObject> copyMando, copyTablet, portableCopy;
};
