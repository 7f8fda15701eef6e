/*
 * Opens the pause menu when the window has lost focus, unless there is no interface, or a pause,
 * popup or loading screen is already showing.
 */
#include "minigames/PauseWhileAway.h"

#include "platform/input/Devices.h"
#include "services/interface/Ui.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"

void PauseWhileAway::Update() {
    if (platform::Devices::HasFocus() || !Ui::Exists() || Ui::IsPauseActive() || Ui::IsTherePopupVisible())
        return;
    if (UILoading::Exists() && UILoading::instance().IsShowing()) return;  // the player is leaving the game
    UIController::instance->ShowPause();
}
