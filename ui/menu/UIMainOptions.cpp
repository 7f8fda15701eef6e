#include "ui/menu/UIMainOptions.h"

#include "platform/scene/ComponentType.h"
#include "ui/menu/UIMainController.h"

using MainScreen = UIMainController::MAIN_SCREEN;

COMPONENT(UIMainOptions)

void UIMainOptions::ButtonGame() {
    UIMainController::GetInstance()->ChangeScreen(MainScreen::OPTIONS_GAME);
}
void UIMainOptions::OnCancel() {
    UIMainController::GetInstance()->ChangeScreen(MainScreen::MAIN);
}
