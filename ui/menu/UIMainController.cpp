#include "ui/menu/UIMainController.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"
#include "ui/menu/UIMainScreen.h"

COMPONENT(UIMainController)

UIMainController* UIMainController::GetInstance() {
    return UNBUILT;
}
void UIMainController::ChangeScreen(MAIN_SCREEN newScreen) {
    UNBUILT;
}
void UIMainController::showPopupConfirmation(std::string_view titleKey, std::string_view acceptKey,
                                             std::string_view cancelKey, std::function<void(bool)> callback) {
    UNBUILT;
}
UIMainScreen* UIMainController::GetCurrentScreen() const {
    return UNBUILT;
}
void UIMainController::OnSignIn() {
    UNBUILT;
}
void UIMainController::OnAchievements() {
    UNBUILT;
}
void UIMainController::SetCurrentScreen(UIMainScreen* screen) {
    currentScreen = screen;
}
