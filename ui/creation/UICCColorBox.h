// One colour to choose. Of those side by side one is active.
#pragma once
#include <functional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class SceneObject;
}  // namespace platform

class UICCColorBox : public platform::Component {
public:
    using OnClick = std::function<void()>;
    void Fill(bool isActive, platform::Colour colour, OnClick callback);
    void setActive(bool isActive);
    void OnButtonClick();

    platform::Ref<platform::Control> button;
    platform::Ref<platform::SceneObject> goActive;
    void Start() override;

private:
    OnClick callback;
};
