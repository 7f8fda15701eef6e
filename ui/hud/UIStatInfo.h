// One need of the selected Vidstar as a bar: green, blue, or a red that pulses. Beside it stands whether it
// rises or falls, while it does.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class ProgressBar;
}  // namespace platform
enum class Need : int;

class UIStatInfo : public platform::Component {
public:
    using EStat = Need;
    void Init(EStat need);

    // ---- Set by its template.
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Icon> icon, trend;

    void Update() override;

private:
    float GetPercent() const;
    float GetSpeed() const;
    void ShowTrend();

    EStat stat_{};
    int shown_ = -1;
};
