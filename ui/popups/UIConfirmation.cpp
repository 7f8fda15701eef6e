#include "ui/popups/UIConfirmation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIConfirmation, textDes)

void UIConfirmation::Show(std::string text, OnResult callback) {
    UNBUILT;
}
void UIConfirmation::ButtonYes() {
    UNBUILT;
}
void UIConfirmation::ButtonCancel() {
    UNBUILT;
}
