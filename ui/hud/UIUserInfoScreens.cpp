// Opens the screens about the player and the channel from the HUD.
#include "characters/machine/PlayerStateManager.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelScreens.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIUserInfo.h"

namespace {

UIGame& WholeHud() {
    return *UIController::instance->uiGame;
}

// Opens the screen of this entry. The next time the menu opens, the gamepad's focus is on the same entry.
bool Open(EPopup screen, int entry, std::any given = {}) {
    if (Tutorial::IsRunning() || !WholeHud().canShowHudOptions()) return false;
    WholeHud().UpdateBoxOptionsAlerts();
    WholeHud().HideBoxOptions(entry);
    UIController::instance->ShowScreen(screen, {}, std::move(given));
    return true;
}

}  // namespace

void UIUserInfo::OnMyChannelButtonClicked() {
    Open(EPopup::Channel, int(HUDOptions::Channel), ChannelPage{});
}
void UIUserInfo::OnButtonTalentsClicked() {
    Open(EPopup::Talents, int(HUDOptions::Talents));
}
void UIUserInfo::OnButtonCardsClicked() {
    Open(EPopup::CardsAlbum, int(HUDOptions::Cards));
}
void UIUserInfo::OnButtonWeeklyExpensesClicked() {
    if (Open(EPopup::WeeklyExpenses, int(HUDOptions::Money))) SetExpensesAlert(false);
}
void UIUserInfo::OpenMissions() {
    Open(EPopup::MissionPopup, int(HUDOptions::Missions));
}
void UIUserInfo::OpenNetworks() {
    Open(EPopup::Networks, int(HUDOptions::Bussiness), NetworksPage{});
}

void UIUserInfo::OnButtonStatsClicked() {
    if (!WholeHud().LetsScreenOpen()) return;
    if (UIController::instance->hasleveledup) return ShowNewLevel();
    WholeHud().UpdateBoxOptionsAlerts();
    WholeHud().HideBoxOptions(int(HUDOptions::Profile));
    UIController::instance->ShowProfile(nullptr, false, EPopup::Empty, true);
}

// During a lesson nothing is shown, and the sign of the new level stays until the player can read about it.
void UIUserInfo::ShowNewLevel() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIController::instance->ShowReachedLevel();
}

void UIUserInfo::OpenFriendsButton() {
    if (!WholeHud().canShowHudOptions()) return;
    HudRules::TakePhone(HudRules::PhonePage::Friends);
}

void UIUserInfo::OpenMovilMainButton() {
    if (!WholeHud().canShowMobileOptions()) return;
    WholeHud().HideBoxOptions(phoneEntry);
    WholeHud().UpdateBoxOptionsAlerts();
    HudRules::TakePhone(HudRules::PhonePage::Main);
}

void UIUserInfo::OnButtonCenterCharacter() {
    PlayerStateManager* const player = HudRules::Player();
    if (!player || Loader::Here().showsFilm || !HudRules::IsMainCameraActive()) return;
    Ui::CloseMenus();  // the camera would move away from an open menu
    HudRules::GoAndLookAt(*player);
}
