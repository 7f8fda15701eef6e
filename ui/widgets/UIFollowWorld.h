// Stays over a thing of the house.
#pragma once

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class UIFollowWorld : public platform::Component {
public:
    platform::Ref<platform::SceneObject> target;
    platform::vec3 offset{0};
    void LateUpdate() override;
};
