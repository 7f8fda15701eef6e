// One colour to choose. Of those side by side one is active.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class Panel;
}  // namespace platform

class UICCColorBox : public platform::Component {
public:
    using OnClick = std::function<void()>;
    void Fill(bool isActive, platform::Colour colour, OnClick callback);
    void setActive(bool isActive);
    void Lock(std::string needs);  // says what opens it; empty: it is open
    void OnButtonClick();

    platform::Ref<platform::Control> button;  // none: its own
    platform::Ref<platform::Panel> imgColor;
    platform::Ref<platform::SceneObject> goActive, goLock;
    void Awake() override;

private:
    OnClick callback;
    bool isActive_ = false;
};
