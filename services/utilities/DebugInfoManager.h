// The hidden button that opens the developer's menu.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class DebugInfoManager : public platform::Component {
public:
    platform::Ref<platform::SceneObject> CanvasObject;
    void ShowDebugButton();
    void ButtonDebug();
    void Awake() override;
};
