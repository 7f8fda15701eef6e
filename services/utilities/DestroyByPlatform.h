// Takes its object out where it doesn't belong: by system, way of control or quality.
#pragma once

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class SceneObject;
}  // namespace platform
enum class ButtonsJoystick : int;

class DestroyByPlatform : public platform::Component {
public:
    platform::Ref<platform::Image> buttonImage;
    bool loadButtonJoystick = true;
    ButtonsJoystick buttonJoystick{};
    bool destroyForStandalone = false, destroyForIos = false, destroyForAndroid = false;
    bool destroyForPs4 = false, destroyForXboxOne = false, destroyForSwitch = false;
    bool destroyForQualityLow = false, destroyForQualityMedium = false, destroyForQualityHigh = false;
    platform::Ref<platform::SceneObject> childToActivate;
    bool destroyed = false;
    platform::Colour color_switch{1, 1, 1, 1};

    void ChangeConsoleButtonsForPC();  // another way of control was chosen
    void Start() override;

private:
    void UpdateButton();
};
