// The HUD's options menu, the marks on it, and the keys.
#include <utility>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/KeyHint.h"
#include "services/interface/Bubble.h"
#include "services/interface/DataLevelUpItem.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIUserInfo.h"
#include "ui/hud/actions/UIGameActions.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/tutorial/TutorialButton.h"

using namespace platform;

namespace {

constexpr double keyDelay = .2;  // real seconds

bool IsOpen(const Ref<SceneObject>& object) {
    return object && object->IsActive();
}
bool HasGamepad(const Ref<SceneObject>& panel) {
    const auto& navigator = GamepadGUIController::instance;
    return navigator && navigator->IsPanelActive(panel.Get());
}
void EndPanel(const Ref<SceneObject>& panel) {
    if (const auto& navigator = GamepadGUIController::instance) navigator->EndPanel(panel.Get());
}

// Returns whether the player can't use the panels of the HUD now, for example during a pause or a lesson.
bool IsBusy() {
    const Engine* const engine = HudRules::RunningGame();
    return !engine || engine->game_paused || Tutorial::IsRunning() || HudRules::IsSomethingOpen();
}
UINotification* PanelOfNews() {
    const auto& screens = UIController::instance;
    return screens && screens->uiNotificationsManager ? screens->uiNotificationsManager->notification.Get()
                                                      : nullptr;
}
// Up and down lead through the news while keys or gamepad are in them.
bool IsInNews() {
    UINotification* const news = PanelOfNews();
    return news && HasGamepad(Ref(news->GetObject()));
}
bool IsHudShown() {
    const auto& screens = UIController::instance;
    return screens && screens->canvasHUD && screens->canvasHUD->IsActive();
}

// Menu and phone open only while the player's character has free hands.
bool AreHandsFree() {
    const PlayerStateManager* const player = HudRules::Player();
    if (!player) return false;
    const auto& camera = UIController::instance->selfieCamera;
    const bool takesSelfie = camera && camera->IsActive();
    if (takesSelfie || HudRules::AreHandsBusy(player->currentStateEnum)) return false;
    const bool isGettingUp = player->currentAction == EPlayerActions::PA_None;
    if (player->currentStateEnum != EPlayerStates::PS_ComputerUse || isGettingUp) return true;
    const VidstarAction action = player->vidstar ? player->vidstar->action() : VidstarAction::Idle;
    return action == VidstarAction::ChatingFriend || action == VidstarAction::RespondingComments;
}

// If the star's hands are busy, returns true and shows a bubble with the sign of work.
bool ShowsThatHandsAreFull() {
    PlayerStateManager* const player = HudRules::Player();
    if (!player || AreHandsFree()) return false;
    if (player->uiBubble) player->uiBubble->SetOnce(Bubble::SPRITE_VIDEO_WORKING, 1);
    return true;
}

bool IsViewCalm() {
    const auto& screens = UIController::instance;
    const Game* const game = Game::instance.Get();
    return screens && game && !screens->IsPauseActive() && !screens->IsTherePopupVisible() &&
           !(game->cameras && game->cameras->IsMovingCamera());
}

}  // namespace

void UIGame::Awake() {
    if (UIController::instance) UIController::instance->uiGame = this;
    Listen(IntroStartHouseController::ended, [this] { HideForArrival(false); });
    // In the template, each tooltip is only the key of its text.
    for (Widget* const widget : GetObject().FindComponents<Widget>())
        if (!widget->tooltip->empty()) HudRules::SetTooltip(*widget, widget->tooltip.Get());
    for (const auto* const entries : {&buttonBoxOptions, &buttonBoxOptionsBar})
        for (int i = 0; i < int(entries->size()); ++i) {
            const Ref<Control>& button = (*entries)[std::size_t(i)];
            const bool isInMenu = entries == &buttonBoxOptions;
            Listen(button->clicked, [this, i, isInMenu] {
                Choose(i);
                fromMenuHud = isInMenu && i != phoneEntry;  // the phone doesn't lead back to the menu
            });
            alerts_.push_back(button->GetObject().FindComponent<Alert>());
        }
}

void UIGame::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnHUDMenu, [this] { OnHUDMenu(); });
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this](HUDOptions option) { OnHUDOption(option); });
    ListenWhileEnabled(InputEventManager::OnShowMobilePhone, [this] { OnShowMobilePhone(); });
    ListenWhileEnabled(GamepadGUIController::cancelledInHouse, [this] { OnCancelHUD(); });
    ListenWhileEnabled(InputEventManager::OnFocusVideos, [this] { OnFocusVideos(); });
    ListenWhileEnabled(InputEventManager::OnFocusNews, [this] { OnFocusNews(); });
    ListenWhileEnabled(InputEventManager::OnFocusActions, [this] { OnFocusActions(); });
    ListenWhileEnabled(InputEventManager::OnShowControlsInfo, [this] {
        if (InputEventManager::IsGamePadControlled) OnShowControlsInfo();
    });
}
void UIGame::OnDisable() {
    heard_.clear();
}

// ---- The options menu

void UIGame::SetAlert(int entry, int count) {
    const int menu = int(buttonBoxOptions.size());
    for (const int at : {entry, menu + entry}) {
        if (at >= int(alerts_.size()) || !alerts_[std::size_t(at)]) continue;
        Alert& alert = *alerts_[std::size_t(at)];
        alert.count = count;
        alert.alpha = count > 0 ? 1 : 0;  // an alert with an icon would be seen even at 0
    }
}
// A button that a lesson has locked stays locked.
void UIGame::SetUsable(int entry, bool usable) {
    for (const auto* const entries : {&buttonBoxOptions, &buttonBoxOptionsBar}) {
        if (entry >= int(entries->size())) continue;
        Control& button = *(*entries)[std::size_t(entry)];
        const auto* const lock = button.GetObject().GetComponent<TutorialButton>();
        button.interactable = usable && !(lock && lock->IsLocked());
    }
}

void UIGame::UpdateBoxOptionsAlerts() {
    const Engine* const engine = HudRules::RunningGame();
    if (!engine) return;
    const VidstarController* const vidstar = engine->vidstar.get();
    SetAlert(int(HUDOptions::Profile), UIController::instance->hasleveledup ? 1 : 0);
    SetAlert(int(HUDOptions::Talents), vidstar ? vidstar->talentPoints : 0);
    SetAlert(int(HUDOptions::Cards), int(DAO::SavedNumber(CardsDAO::cards_unread)));
    SetAlert(int(HUDOptions::Money), UIUserInfo::showExpensesAlert() ? 1 : 0);
    SetAlert(int(HUDOptions::Channel), ChannelDAO::num_strikes);
    SetUsable(int(HUDOptions::Talents), vidstar && vidstar->mainLevel >= 2);
    SetUsable(int(HUDOptions::Bussiness), CompanyDAO::isCompanyUnlocked() || engine->current_house >= 3);
}

void UIGame::ShowWhatOpensHere() {
    const SceneKind& here = Loader::Here();
    for (int entry = 0; entry < int(buttonBoxOptionsBar.size()); ++entry)
        Show(buttonBoxOptionsBar[std::size_t(entry)], entry == phoneEntry ? here.phone : here.screens);
    if (buttonBoxOptionsBar.empty()) return;
    SceneObject& bar = *buttonBoxOptionsBar.front()->GetObject().GetParent();
    bar.SetActive(here.phone || here.screens);
    // The menu opens only at home. Elsewhere the phone alone has a key, so the hint stands beside the phone,
    // which comes last.
    SceneObject& key = bar.Need("MenuKey");
    key.NeedComponent<KeyHint>().key = Loader::IsInHouse() ? "Back" : "Up";
    key.SetIndex(Loader::IsInHouse() ? 0 : int(bar.GetChildren().size()) - 2);
    uiControlsInfo->Need("AtHome").SetActive(Loader::IsInHouse());
}

void UIGame::ShowBar(bool shown) {
    const Ref<SceneObject> bar = buttonBoxOptionsBar.front()->GetObject().GetParent();
    bar->NeedComponent<Widget>().FadeTo(shown ? 1 : 0);
}

void UIGame::Choose(int entry) {
    if (IsViewCalm() && ShowsThatHandsAreFull()) return;
    switch (entry) {
        case int(HUDOptions::Profile):
            return userInfo->OnButtonStatsClicked();
        case int(HUDOptions::Talents):
            return userInfo->OnButtonTalentsClicked();
        case int(HUDOptions::Cards):
            return userInfo->OnButtonCardsClicked();
        case int(HUDOptions::Channel):
            return userInfo->OnMyChannelButtonClicked();
        case int(HUDOptions::Money):
            return userInfo->OnButtonWeeklyExpensesClicked();
        case int(HUDOptions::Missions):
            return userInfo->OpenMissions();
        case int(HUDOptions::Bussiness):
            return userInfo->OpenNetworks();
        case phoneEntry:
            return userInfo->OpenMovilMainButton();
    }
}

bool UIGame::IsBoxOptionsOpen() const {
    return IsOpen(uiBoxOptions);
}

void UIGame::ShowBoxOptions() {
    if (!canShowHudOptions() || !uiBoxOptions) return;
    UpdateBoxOptionsAlerts();
    uiBoxOptions->SetActive(true);
    uiBoxOptions->NeedComponent<Widget>().Appear();
    if (const auto& navigator = GamepadGUIController::instance) {
        navigator->StartPanel(uiBoxOptions.Get(), [this] { OnCancelHUD(); });
        if (indexBox_ < int(buttonBoxOptions.size()))
            navigator->SetFirstItem(buttonBoxOptions[std::size_t(indexBox_)].Get());
    }
}

void UIGame::ReturnToMenu() {
    if (UIController::instance->IsThereScreenVisible()) return;
    if (std::exchange(fromMenuHud, false)) ShowBoxOptions();
}

void UIGame::HideBoxOptions(int nextopenindex) {
    indexBox_ = nextopenindex;
    if (!IsBoxOptionsOpen()) return;
    uiBoxOptions->SetActive(false);
    EndPanel(uiBoxOptions);
}

bool UIGame::canShowHudOptions() const {
    return Loader::Here().screens && IsViewCalm() && AreHandsFree();
}

bool UIGame::LetsScreenOpen() const {
    if (Loader::Here().screens && IsViewCalm() && ShowsThatHandsAreFull()) return false;
    return canShowHudOptions();
}

bool UIGame::canShowMobileOptions() const {
    return Loader::Here().phone && IsViewCalm() && AreHandsFree();
}

// ---- Keys

bool UIGame::MayUseKeyNow() {
    if (Time::RealNow() - lastKey_ < keyDelay) return false;
    lastKey_ = Time::RealNow();
    return true;
}

bool UIGame::CanShowHUDMenu() {
    return Loader::IsInHouse() && MayUseKeyNow() && HudRules::OpenGame() && !HudRules::IsSomethingOpen() &&
           !Tutorial::IsRunning();
}

void UIGame::OnHUDMenu() {
    if (!CanShowHUDMenu()) return;
    if (IsBoxOptionsOpen()) return HideBoxOptions(0);
    if (UIController::instance->hasleveledup) return userInfo->ShowNewLevel();
    if (ShowsThatHandsAreFull()) return;
    ShowBoxOptions();
}

void UIGame::OnHUDOption(HUDOptions option) {
    if (!CanShowHUDMenu()) return;
    UpdateBoxOptionsAlerts();
    if (buttonBoxOptions[std::size_t(option)]->interactable) Choose(int(option));
}

void UIGame::OnShowMobilePhone() {
    const Engine* const engine = HudRules::RunningGame();
    if (!engine || engine->game_paused || IsBoxOptionsOpen() || HasGamepad(uiActionsPanel) ||
        HasGamepad(uiVideosPanel))
        return;
    if (Focus::IsPadInUse() && IsInNews()) return;  // the keyboard has a key for the phone alone
    if (!IsHudShown() || !MayUseKeyNow() || !Loader::Here().phone || !IsViewCalm()) return;
    if (Tutorial::IsRunning() && !HudRules::DoesTutorialNeedPhone()) return;
    if (HudRules::IsSomethingOpen() || HudRules::Player()->currentStateEnum == EPlayerStates::PS_Selfie ||
        ShowsThatHandsAreFull())
        return;
    UpdateBoxOptionsAlerts();
    LeavePanels();
    HudRules::TakePhone(HudRules::PhonePage::Main);
}

void UIGame::OnCancelHUD() {
    if (!HudRules::OpenGame() || Tutorial::IsRunning() || HudRules::IsSomethingOpen()) return;
    if (IsBoxOptionsOpen())
        HideBoxOptions(0);
    else if (IsOpen(uiControlsInfo))
        uiControlsInfo->SetActive(false);
    else if (HasGamepad(uiVideosPanel))
        EndPanel(uiVideosPanel);
    else if (HasGamepad(uiActionsPanel))
        EndPanel(uiActionsPanel);
}

void UIGame::LeavePanels() {
    uiControlsInfo->SetActive(false);
    EndPanel(uiVideosPanel);
    EndPanel(uiActionsPanel);
    if (PanelOfNews()) PanelOfNews()->Leave();
}

void UIGame::OnFocusActions() {
    if (!IsHudShown() || !MayUseKeyNow() || IsBusy()) return;
    if (IsBoxOptionsOpen() || HasGamepad(uiActionsPanel)) return;
    if (HasGamepad(uiVideosPanel)) EndPanel(uiVideosPanel);
    const auto* const orders = GetObject().FindComponent<UIGameActions>();
    if (!orders || orders->GetNumOrdersInQueue() == 0) return;
    uiControlsInfo->SetActive(false);
    if (const auto& navigator = GamepadGUIController::instance)
        navigator->StartPanel(uiActionsPanel.Get(), [this] { OnCancelHUD(); });
}

void UIGame::OnFocusVideos() {
    if (!IsHudShown() || !MayUseKeyNow() || IsBusy()) return;
    if (IsBoxOptionsOpen() || HasGamepad(uiVideosPanel)) return;
    if (HasGamepad(uiActionsPanel)) EndPanel(uiActionsPanel);
    if (Engine::Get()->videoMaker.empty() || !Loader::IsInHouse()) return;
    uiControlsInfo->SetActive(false);
    uiBoxVideos->Open();
}

void UIGame::OnFocusNews() {
    if (!IsHudShown() || !MayUseKeyNow() || IsBusy() || IsBoxOptionsOpen() || !Loader::IsInHouse()) return;
    LeavePanels();
    if (PanelOfNews()) PanelOfNews()->Open();
}

void UIGame::OnShowControlsInfo() {
    if (!IsHudShown() || !MayUseKeyNow() || IsBusy() || !Loader::Here().phone) return;
    if (IsBoxOptionsOpen() || HasGamepad(uiActionsPanel) || HasGamepad(uiVideosPanel) || IsInNews()) return;
    uiControlsInfo->SetActive(!uiControlsInfo->IsActiveSelf());
}
