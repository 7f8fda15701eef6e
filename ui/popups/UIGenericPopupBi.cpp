#include "ui/popups/UIGenericPopupBi.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupBi, UIGenericPopup, image, textTitle, textDes, buttonOk, buttonCancel)

void UIGenericPopupBi::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupBi::OnButtonOk() {
    UNBUILT;
}
void UIGenericPopupBi::OnButtonCancel() {
    UNBUILT;
}
void UIGenericPopupBi::DelayedOut() {
    UNBUILT;
}
void UIGenericPopupBi::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupBi::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupBi::Awake() {
    UNBUILT;
}
