#include "ui/popups/UIGenericPopupRival.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupRival, UIGenericPopup, textTitle, textDes, imagePerson, buttonClose)

void UIGenericPopupRival::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupRival::OnButtonClose() {
    UNBUILT;
}
void UIGenericPopupRival::DelayedOut() {
    UNBUILT;
}
void UIGenericPopupRival::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupRival::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupRival::OnDisable() {
    UNBUILT;
}
void UIGenericPopupRival::Awake() {
    UNBUILT;
}
