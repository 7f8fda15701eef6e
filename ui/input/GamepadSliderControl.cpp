#include "ui/input/GamepadSliderControl.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Slider.h"

COMPONENT(GamepadSliderControl, sliderControlled)

void GamepadSliderControl::OnNavigate(float up, float down, float left, float right) {
    UNBUILT;
}
void GamepadSliderControl::EnableListen() {
    UNBUILT;
}
void GamepadSliderControl::DisableListen() {
    UNBUILT;
}
void GamepadSliderControl::Update() {
    UNBUILT;
}
void GamepadSliderControl::OnDisable() {
    UNBUILT;
}
