#include "ui/popups/UIGenericPopup.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGenericPopup, StopsTime)

void UIGenericPopup::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopup::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopup::OutSilent() {
    UNBUILT;
}
void UIGenericPopup::OnAnimationInEnded() {
    UNBUILT;
}
void UIGenericPopup::OnAnimationOutEnded() {
    UNBUILT;
}
void UIGenericPopup::OnDisable() {
    UNBUILT;
}
void UIGenericPopup::Update() {
    UNBUILT;
}
platform::Routine UIGenericPopup::AllowCloseScreen() {
    return UNBUILT;
}
