// A slider that the stick moves while the gamepad is on it.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Slider;
}  // namespace platform

class GamepadSliderControl : public platform::Component {
public:
    platform::Ref<platform::Slider> sliderControlled;
    bool active = false;
    void OnNavigate(float up, float down, float left, float right);
    void EnableListen();
    void DisableListen();
    void Update() override;
    void OnDisable() override;

private:
    platform::Subscription navigate_;
};
