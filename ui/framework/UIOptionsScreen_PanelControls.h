// Shows which key or button does what, for the device in use.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class UIOptionsScreen_PanelControls : public platform::Component {
public:
    platform::Ref<platform::SceneObject> switchJoycon, switchPro, ps4, xbox, pcMouse;
    void Init();
    void Show();
    void Hide();
    void UpdatePanelsvisibility();
};
