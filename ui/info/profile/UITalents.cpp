#include "ui/info/profile/UITalents.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITalents)

void UITalents::In(delegate_InFinished callback) {
    UNBUILT;
}
void UITalents::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UITalents::FillData() {
    UNBUILT;
}
void UITalents::ToActives() {
    UNBUILT;
}
void UITalents::ToPasives() {
    UNBUILT;
}
void UITalents::OnHUDOption(HUDOptions op) {
    UNBUILT;
}
void UITalents::OnButtonClose() {
    UNBUILT;
}
