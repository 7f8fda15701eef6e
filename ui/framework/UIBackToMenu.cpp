#include "ui/framework/UIBackToMenu.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIBackToMenu, title, acceptBut, cancelBut)

void UIBackToMenu::In(std::string title, std::string acceptBut, std::string cancelBut,
                      delegate_Result callback) {
    UNBUILT;
}
void UIBackToMenu::Out() {
    UNBUILT;
}
void UIBackToMenu::OnButtonAccept() {
    UNBUILT;
}
void UIBackToMenu::OnButtonCancel() {
    UNBUILT;
}
void UIBackToMenu::OnEnable() {
    UNBUILT;
}
void UIBackToMenu::OnDisable() {
    UNBUILT;
}
