#include "ui/widgets/UICustomBar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"

COMPONENT(UICustomBar, imgBlue, imgDanger, label, skillAffect, skillAffectIcon)

void UICustomBar::SetPercent(float amount, float cap) {
    UNBUILT;
}
void UICustomBar::fill(float amount) {
    UNBUILT;
}
void UICustomBar::SetSkillPercent(float skill_amount) {
    UNBUILT;
}
void UICustomBar::ShowExtraPoints(float percentChange) {
    UNBUILT;
}
void UICustomBar::ShowExtraPointsCollaborator(float percentChange, int mood) {
    UNBUILT;
}
void UICustomBar::EnableBarMax() {
    UNBUILT;
}
void UICustomBar::SetBarLabelByValue(float levelValue) {
    UNBUILT;
}
