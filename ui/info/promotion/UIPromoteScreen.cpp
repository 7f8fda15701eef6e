#include "ui/info/promotion/UIPromoteScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIPromoteScreen)

void UIPromoteScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIPromoteScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIPromoteScreen::FillData() {
    UNBUILT;
}
UIGenericItemBox* UIPromoteScreen::GetBoxItem() {
    return UNBUILT;
}
void UIPromoteScreen::OnButtonClose() {
    UNBUILT;
}
