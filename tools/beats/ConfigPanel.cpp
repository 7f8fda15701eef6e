#include "tools/beats/ConfigPanel.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"
#include "platform/ui/widgets/Toggle.h"
#include "tools/beats/ExtractSamples.h"
#include "tools/beats/FrequencyBall.h"

using namespace platform;

COMPONENT(ConfigPanel, channel, level, down, up, max, tdown, tup, tmax, useBuffer, close)

void ConfigPanel::Awake() {
    Listen(channel->picked, [this](int band) {
        ball->band = band;
        ExtractSamples::instance->MarkBand(band);
    });
    Listen(level->picked, [this](int index) { ball->ChangeLevel(index + 1); });
    const auto follow = [this](const Ref<Slider>& slider, const Ref<Label>& text,
                               float FrequencyBall::* threshold) {
        Listen(slider->moved, [this, text, threshold](float value) {
            text->text = Fixed(value, 2);
            (*ball).*threshold = value;
        });
    };
    follow(down, tdown, &FrequencyBall::thresholdDown);
    follow(up, tup, &FrequencyBall::thresholdUp);
    follow(max, tmax, &FrequencyBall::thresholdUpMax);
    Listen(useBuffer->switched,
           [this](bool on) { ball->useBuffer = ExtractSamples::instance->useBuffer = on; });
    Listen(close->clicked, [this] { GetObject().SetActive(false); });
}

void ConfigPanel::SetFreqBall(FrequencyBall& detector) {
    ball = &detector;
    channel->chosen = detector.band;
    level->chosen = detector.level - 1;
    useBuffer->on = detector.useBuffer;
    for (const auto& [slider, text, value] :
         {std::tuple(down, tdown, detector.thresholdDown), std::tuple(up, tup, detector.thresholdUp),
          std::tuple(max, tmax, detector.thresholdUpMax)}) {
        slider->value = value;
        text->text = Fixed(value, 2);
    }
}
