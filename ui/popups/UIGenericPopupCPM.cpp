#include "ui/popups/UIGenericPopupCPM.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupCPM, UIGenericPopup, cpmLevelText, cpmValueText, cpmDescriptionText,
               networkImage, buttonClose)

void UIGenericPopupCPM::Show(const Data& data) {
    UNBUILT;
}
void UIGenericPopupCPM::OnButtonClose() {
    UNBUILT;
}
void UIGenericPopupCPM::DelayedOut() {
    UNBUILT;
}
void UIGenericPopupCPM::ChangeCPMText() {
    UNBUILT;
}
void UIGenericPopupCPM::UpdateNetworkTextAndImage() {
    UNBUILT;
}
void UIGenericPopupCPM::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupCPM::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupCPM::Awake() {
    UNBUILT;
}
