// One need of the selected Vidstar as a bar: green, blue, or a red that pulses. Beside it stands whether it
// rises or falls, while it does.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class ProgressBar;
}  // namespace platform

class UIStatInfo : public platform::Component {
public:
    ENUM_IN_CLASS(EStat, int, ENERGY, FOOD)

    // ---- Set by its template.
    EStat stat = EStat::ENERGY;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Icon> trend;

    void Update() override;

private:
    float GetPercent() const;
    float GetSpeed() const;
    void ShowTrend();
    int shown_ = -1;
};
