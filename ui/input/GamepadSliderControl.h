// A slider that the stick moves smoothly while it has the focus: held fully over it crosses its range in a
// second.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Slider;
}  // namespace platform

class GamepadSliderControl : public platform::Component {
public:
    platform::Ref<platform::Slider> sliderControlled;  // else the one on its own object
    void OnNavigate(float up, float down, float left, float right);
    void OnEnable() override;
};
