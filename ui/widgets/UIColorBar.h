// A bar whose colour tells how good its value is, with a sign of what a boost adds or takes.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Label;
class ProgressBar;
class SceneObject;
}  // namespace platform

class UIColorBar : public platform::Component {
public:
    ENUM_IN_CLASS(EBuffType, int, NONE, BUFF, DEBUFF)
    platform::Ref<platform::Label> title, value;
    platform::Ref<platform::ProgressBar> bar;
    std::vector<float> bounds{.33f, .66f, 1};  // the upper end of each range
    std::vector<platform::Tone> colors;        // of each range
    platform::Ref<platform::SceneObject> buffIcon, debuffIcon;

    void Init(std::string_view titleKey);  // without one, the bar is hidden
    void ShowValue(float finalValue);      // 0 to 1
    void ActiveBuff(EBuffType type);
};
