#include "minigames/PauseWhileAway.h"

#include "platform/input/Devices.h"
#include "services/interface/Ui.h"
#include "ui/framework/UIController.h"

void PauseWhileAway::Update() {
    if (platform::Devices::HasFocus() || !Ui::Exists() || Ui::IsPauseActive() || Ui::IsTherePopupVisible())
        return;
    UIController::instance->ShowPause();
}
