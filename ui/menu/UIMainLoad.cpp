#include "ui/menu/UIMainLoad.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMainLoad, UIMainScreen)

void UIMainLoad::PreInit() {
    UNBUILT;
}
void UIMainLoad::In(DelegateOnFinish callback) {
    UNBUILT;
}
void UIMainLoad::RefreshSlots() {
    UNBUILT;
}
UIMainPanelSlot* UIMainLoad::GetBoxItem(int listPos) {
    return UNBUILT;
}
void UIMainLoad::disableAllSlots() {
    UNBUILT;
}
void UIMainLoad::enableAllSlots() {
    UNBUILT;
}
void UIMainLoad::OnCancel() {
    UNBUILT;
}
