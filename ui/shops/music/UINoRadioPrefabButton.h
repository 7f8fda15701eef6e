// Hides what a click would do: the pointer left the stations.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
struct PointerEvent;
}  // namespace platform

class UINoRadioPrefabButton : public platform::Component {
public:
    platform::Ref<platform::SceneObject> actionButton;
    void OnPointerEnter(platform::PointerEvent& event) override;
};
