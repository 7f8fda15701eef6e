#include "ui/framework/UIBackToMenu.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIBackToMenu, title, acceptBut, cancelBut)

void UIBackToMenu::In(std::string question, std::string accept, std::string cancel,
                      delegate_Result callback) {
    title->text = std::move(question);
    acceptBut->text = std::move(accept);
    cancelBut->text = std::move(cancel);
    callbackResult = std::move(callback);
    GetObject().SetActive(true);
}

void UIBackToMenu::Out() {
    GetObject().SetActive(false);
}

void UIBackToMenu::OnButtonAccept() {
    Out();
    if (callbackResult) callbackResult(true);
}
void UIBackToMenu::OnButtonCancel() {
    Out();
    if (callbackResult) callbackResult(false);
}

void UIBackToMenu::OnEnable() {
    GamepadGUIController::Open(*this, [this] { OnButtonCancel(); });
    ListenWhileEnabled(acceptBut->clicked, [this] { OnButtonAccept(); });
    ListenWhileEnabled(cancelBut->clicked, [this] { OnButtonCancel(); });
}

void UIBackToMenu::OnDisable() {
    GamepadGUIController::Close(*this);
}
