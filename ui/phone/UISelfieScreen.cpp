#include "ui/phone/UISelfieScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISelfieScreen)

void UISelfieScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UISelfieScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UISelfieScreen::OnTakePhoto() {
    UNBUILT;
}
void UISelfieScreen::OnCancel() {
    UNBUILT;
}
