// A card that explains what lies under it, and goes when its screen does.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class NewHover : public platform::Component {
public:
    platform::Ref<platform::SceneObject> myObject;  // the card; else its own object
    virtual void ActiveHover() {}
    virtual void DisableHover();
    void OnDisable() override;
};
