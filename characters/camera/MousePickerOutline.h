// Tells widgets when the gamepad's cursor comes and goes.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SceneObject;
}  // namespace platform

class MousePickerOutline : public platform::Component {
public:
    platform::Ref<platform::Camera> cam;
    platform::Ref<platform::SceneObject> item;  // under the cursor now

    void LateUpdate() override;
};
