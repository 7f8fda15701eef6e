#include "ui/info/people/UIPartyScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIPartyScreen)

void UIPartyScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIPartyScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIPartyScreen::FillData() {
    UNBUILT;
}
UIGenericItemBox* UIPartyScreen::GetBoxItem() {
    return UNBUILT;
}
void UIPartyScreen::NextState() {
    UNBUILT;
}
void UIPartyScreen::OnButtonGoClicked() {
    UNBUILT;
}
void UIPartyScreen::OnButtonClose() {
    UNBUILT;
}
