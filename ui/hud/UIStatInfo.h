// One need of the selected Vidstar as a bar: green, blue, or a red that pulses.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class ProgressBar;
}

class UIStatInfo : public platform::Component {
public:
    ENUM_IN_CLASS(EStat, int, ENERGY, FOOD, SOCIAL, MOTIVATION)

    // ---- Set by its template.
    EStat stat = EStat::ENERGY;
    platform::Ref<platform::ProgressBar> bar;

    void Update() override;

private:
    float GetPercent() const;
    int shown_ = -1;
};
