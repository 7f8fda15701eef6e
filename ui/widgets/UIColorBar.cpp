#include "ui/widgets/UIColorBar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"

COMPONENT(UIColorBar, title, value, bar, bounds, colors, buff, debuff, buffIcon, debuffIcon)

bool UIColorBar::IsBuffered() const {
    return UNBUILT;
}
void UIColorBar::Init(std::string_view title) {
    UNBUILT;
}
void UIColorBar::ShowValue(float finalValue) {
    UNBUILT;
}
void UIColorBar::ShowValue(std::string_view title, float finalValue) {
    UNBUILT;
}
void UIColorBar::ActiveBuff(EBuffType type) {
    UNBUILT;
}
void UIColorBar::ShowBuff(float finalValue) {
    UNBUILT;
}
void UIColorBar::ShowBuff(std::string_view title, float finalValue) {
    UNBUILT;
}
void UIColorBar::ShowDebuff(float finalValue) {
    UNBUILT;
}
void UIColorBar::ShowDebuff(std::string_view title, float finalValue) {
    UNBUILT;
}
void UIColorBar::UpdateDebuffBarPosition(float finalValue) {
    UNBUILT;
}
