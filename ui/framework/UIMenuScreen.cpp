/*
 * Holds back the HUD's notifications while a menu screen is open and sends its closing back
 * through the screen before or the menu.
 */
#include "ui/framework/UIMenuScreen.h"

#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

COMPONENT_FROM(UIMenuScreen, UIWindowScreen)

void UIMenuScreen::In(delegate_InFinished callback) {
    UIController::instance->uiGame->ShowNotifications(false);
    UIWindowScreen::In(std::move(callback));
}

void UIMenuScreen::Out(delegate_OutFinished callback) {
    // Only a screen that is shown releases the notifications, so Out on a closed one leaves them
    // as they are.
    if (IsShown()) UIController::instance->uiGame->ShowNotifications(true);
    UIWindowScreen::Out(std::move(callback));
}

void UIMenuScreen::CloseOnKeyOf(HUDOptions option) {
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this, option](HUDOptions pressed) {
        if (pressed == option && GamepadGUIController::HasTheSay(GetObject())) OnButtonClose();
    });
}

void UIMenuScreen::OnButtonClose() {
    if (HoldsLesson()) return Tutorial::RemindOfTask();
    GoBack();
}

void UIMenuScreen::GoBack() {
    UIController& screens = *UIController::instance;
    // If this screen is not the active one, or no earlier screen could take over, it closes
    // itself.
    if (screens.activePopup != this || !screens.HideAndActiveLastScreen()) Out({});
    if (openFromBoxMenu) screens.uiGame->ReturnToMenu();
}

void UIMenuScreen::AfterTabMoved(std::function<void()> showPage) {
    constexpr float tabMoves = .08f;  // seconds
    constexpr std::string_view turning = "turning";
    // A further step within .08 s cancels the waiting call: after three quick steps, showPage runs
    // once, for the third.
    CancelCalls(turning);
    CallLater(
        tabMoves,
        [this, showPage = std::move(showPage)] {
            if (IsShown()) showPage();
        },
        turning);
}
