#include "ui/popups/UIMenuConfirmation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIMenuConfirmation, title, acceptBut, cancelBut, WaitUntilInteractable)

bool UIMenuConfirmation::isVisible() const {
    return UNBUILT;
}
void UIMenuConfirmation::In(std::string title, std::string acceptBut, delegate_Result callback) {
    UNBUILT;
}
void UIMenuConfirmation::In(std::string title, std::string acceptBut, std::string cancelBut,
                            delegate_Result callback) {
    UNBUILT;
}
void UIMenuConfirmation::Out() {
    UNBUILT;
}
void UIMenuConfirmation::OnButtonAccept() {
    UNBUILT;
}
void UIMenuConfirmation::OnButtonCancel() {
    UNBUILT;
}
void UIMenuConfirmation::Awake() {
    UNBUILT;
}
void UIMenuConfirmation::OnEnable() {
    UNBUILT;
}
void UIMenuConfirmation::OnDisable() {
    UNBUILT;
}
