#include "ui/input/GamepadSliderControl.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Slider.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(GamepadSliderControl, sliderControlled)

void GamepadSliderControl::OnEnable() {
    if (!sliderControlled) sliderControlled = GetObject().GetComponent<Slider>();
    ListenWhileEnabled(InputEventManager::OnNavigate, [this](float up, float down, float left, float right) {
        OnNavigate(up, down, left, right);
    });
}

void GamepadSliderControl::OnNavigate(float, float, float, float right) {
    if (!sliderControlled || !sliderControlled->IsFocused() || sliderControlled->isStepped ||
        std::abs(right) <= .1f)
        return;
    const float range = sliderControlled->high - sliderControlled->low;
    const float value = std::clamp(sliderControlled->value + Time::RealDelta() * range * right,
                                   sliderControlled->low.Get(), sliderControlled->high.Get());
    sliderControlled->value = value;
    sliderControlled->moved.Raise(value);
}
