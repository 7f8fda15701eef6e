#include "simulation/vidstar/UITalentTree.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITalentTree)

void UITalentTree::OnEnable() {
    UNBUILT;
}
void UITalentTree::UpdateData() {
    UNBUILT;
}
void UITalentTree::rankUp(Talent& talent) {
    UNBUILT;
}
void UITalentTree::UpdateLastTalenthovered(platform::Ref<UITalent> hovered) {
    UNBUILT;
}
