// The likeness of a monitor in the mother's arms. It stays upright however her hand turns, its screen towards
// her.
#pragma once
#include "platform/scene/Component.h"
#include "services/utilities/TransformCopy.h"

class PlayerStateManager;

class CarriedMonitor : public platform::Component {
public:
    // Off the desk, unless it has been put away long since.
    static void PickUp(PlayerStateManager& carrier, const platform::SceneObject& monitor);
    static void PutDown(PlayerStateManager& carrier,
                        platform::SceneObject* monitor = nullptr);  // to its place

    void LateUpdate() override;

private:
    platform::Ref<platform::SceneObject> carrier_;
    TransformCopy from_;  // in the world
    float taken_ = 0;     // 0 on the desk, 1 in the arms
};
