#include "ui/popups/UIGenericPopupInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupInfo, UIGenericPopup, textTitle, textDes, imagePerson, buttonClose)

void UIGenericPopupInfo::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupInfo::OnButtonClose() {
    UNBUILT;
}
void UIGenericPopupInfo::DelayedOut() {
    UNBUILT;
}
void UIGenericPopupInfo::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupInfo::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupInfo::Awake() {
    UNBUILT;
}
