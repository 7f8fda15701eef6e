#include "ui/popups/UIGenericPopupLevelup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "ui/popups/UILevelUpItem.h"

COMPONENT_FROM(UIGenericPopupLevelup, UIGenericPopup, level, list, buttonClose)

void UIGenericPopupLevelup::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupLevelup::ButtonClose() {
    UNBUILT;
}
void UIGenericPopupLevelup::LevelUp() {
    UNBUILT;
}
void UIGenericPopupLevelup::CheckIfOut(int numAnim) {
    UNBUILT;
}
void UIGenericPopupLevelup::MakeInvisible() {
    UNBUILT;
}
void UIGenericPopupLevelup::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupLevelup::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupLevelup::OnDisable() {
    UNBUILT;
}
void UIGenericPopupLevelup::Awake() {
    UNBUILT;
}
