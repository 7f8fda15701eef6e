// The likeness of a monitor in the mother's arms. It stays upright however her hand turns.
#pragma once
#include "platform/scene/Component.h"

class PlayerStateManager;

class CarriedMonitor : public platform::Component {
public:
    static void PickUp(PlayerStateManager& carrier, const platform::SceneObject& monitor);
    static void PutDown(PlayerStateManager& carrier);

    void LateUpdate() override;

private:
    platform::Ref<platform::SceneObject> carrier_;
};
