#include "simulation/vidstar/UITalent.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITalent)

void UITalent::Awake() {
    UNBUILT;
}
void UITalent::UpdateData(Talent* shown, platform::Ref<platform::SceneObject> hint) {
    UNBUILT;
}
void UITalent::OnButtonRankUp() {
    UNBUILT;
}
void UITalent::OnButtonOpenInfo() {
    UNBUILT;
}
