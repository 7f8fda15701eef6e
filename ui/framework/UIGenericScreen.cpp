#include "ui/framework/UIGenericScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/framework/EPopup.h"

COMPONENT(UIGenericScreen, parentScreen, StopsTime, DirectDestroyOnIpad)

void UIGenericScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIGenericScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericScreen::Update() {
    UNBUILT;
}
void UIGenericScreen::OnDisable() {
    UNBUILT;
}
