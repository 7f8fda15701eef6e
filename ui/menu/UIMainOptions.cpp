#include "ui/menu/UIMainOptions.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMainController.h"

using MainScreen = UIMainController::MAIN_SCREEN;

COMPONENT(UIMainOptions)

void UIMainOptions::ButtonGame() {
    UIMainController::GetInstance()->ChangeScreen(MainScreen::OPTIONS_GAME);
}
void UIMainOptions::OnCancel() {
    UIMainController::GetInstance()->ChangeScreen(MainScreen::MAIN);
}
void UIMainOptions::OnEnable() {
    cancel_ = InputEventManager::OnCancel.Subscribe([this] { OnCancel(); });
}
void UIMainOptions::OnDisable() {
    cancel_.End();
}
