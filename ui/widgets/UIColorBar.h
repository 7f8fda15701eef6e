// A bar whose colour tells how good its value is, with what a boost adds or takes.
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
    platform::Ref<platform::ProgressBar> buff, debuff;
    platform::Ref<platform::SceneObject> buffIcon, debuffIcon;

    bool IsBuffered() const;
    void Init(std::string_view title);
    void ShowValue(float finalValue);  // 0 to 1
    void ShowValue(std::string_view title, float finalValue);
    void ActiveBuff(EBuffType type);
    void ShowBuff(float finalValue);
    void ShowBuff(std::string_view title, float finalValue);
    void ShowDebuff(float finalValue);
    void ShowDebuff(std::string_view title, float finalValue);
    void UpdateDebuffBarPosition(float finalValue);

private:
    void InitializeText(std::string_view key);
};
