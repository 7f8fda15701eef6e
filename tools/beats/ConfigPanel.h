// The settings of one FrequencyBall.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class DropDown;
class Label;
class Slider;
class Toggle;
}  // namespace platform
class FrequencyBall;

class ConfigPanel : public platform::Component {
public:
    void SetFreqBall(FrequencyBall& detector);

    // ---- Set by its template.
    platform::Ref<platform::DropDown> channel, level;
    platform::Ref<platform::Slider> down, up, max;
    platform::Ref<platform::Label> tdown, tup, tmax;
    platform::Ref<platform::Toggle> useBuffer;
    platform::Ref<platform::Button> close;

    void Awake() override;

private:
    platform::Ref<FrequencyBall> ball;
};
