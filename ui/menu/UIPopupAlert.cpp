#include "ui/menu/UIPopupAlert.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIPopupAlert)

void UIPopupAlert::OnOkButton() {
    UNBUILT;
}
void UIPopupAlert::Hide() {
    UNBUILT;
}
void UIPopupAlert::showAlertMessage(std::string text, bool hasButton, OnAlertAccept callback) {
    UNBUILT;
}
