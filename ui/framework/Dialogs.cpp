// The part of UIController that shows dialogs at once, and tells of a new level.
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/Style.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Popup.h"
#include "services/messages/Messages.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;
using Kind = UIGenericPopup::EType;

static void Ask(std::string_view icon, ButtonKind yes) {
    UIController::instance->HidePause();  // the pause screen would cover the question
    SoundManager::playSound("people_popup_enter");
    UIMenuConfirmation& dialog = *UIController::instance->globalAlertPopup;
    dialog.popup->icon = std::string(icon);
    dialog.popup->tint = yes == ButtonKind::Danger ? Style::redTint : Style::infoTint;
    dialog.acceptBut->kind = yes;
}

void UIController::ShowConfirmPopup(std::string message, std::string ok, std::string cancel,
                                    Result callback) {
    Ask("question", ButtonKind::Go);
    globalAlertPopup->In(std::move(message), std::move(ok), std::move(cancel), std::move(callback));
}

void UIController::AskBeforeLoss(std::string question, std::string act, std::string keep, Result callback) {
    Ask("warning", ButtonKind::Danger);
    globalAlertPopup->In(std::move(question), std::move(act), std::move(keep), std::move(callback));
}

void UIController::ShowAlertPopup(std::string message, Result callback) {
    Ask("warning", ButtonKind::Go);
    globalAlertPopup->In(std::move(message), LocaleManager::getLiteral("_aceptar"), std::move(callback));
}

void UIController::ShowDiskFullAdvise() {
    if (Game::instance) ShowAlertPopup(SaveGameDataManager::WhyNotSaved());
}

void UIController::ClosePopupForced() {
    popBi->Out({});
}

void UIController::ShowPopupLevelup(int lvl, std::string_view, std::vector<DataLevelUpItem> unlocks) {
    Show({.type = Kind::LEVELUP, .level = lvl, .datalevelupItems = std::move(unlocks)});
    EventMessagingManager::TriggerEvent(EventDisableNotification(int(UINotification::EType::LEVEL_UP)));
}

void UIController::ShowMiniHistoriaResult(const DAO::Mini_historia* historia, std::string text,
                                          bool positive) {
    SoundManager::playSound("people_popup_enter");
    popMiniHistorias->Response(*historia, std::move(text), positive);
}

void UIController::HideAllPopups(Callback callback) {
    if (popBi && popBi->isVisible) popBi->Out(callback);
    if (popupMark && popupMark->isVisible) popupMark->Out({});
    if (popLevelup && popLevelup->isVisible) popLevelup->Out({});
    if (pupupCPM && pupupCPM->isVisible) pupupCPM->Out(callback);
}

// ---- Telling the player of a new level

static constexpr std::string_view unseenLevel = "unseen_level";

void UIController::ShowLevelNotification() {
    DAO::SaveNumber(unseenLevel, 1);
    SoundManager::playSound("levelup");
    RemindOfLevel();
    if (!uiNotificationsManager) return;
    GiveCardPresent();  // first, so that its news stands above the others
    TellOfLevel();
    TellOfNewCards();
}

void UIController::RemindOfLevel() {
    hasleveledup = DAO::SavedNumber(unseenLevel) == 1;
    ::Show(notificationLevelUp, hasleveledup);
}

static const DAO::WhenAnotherGameBegins forget([] {
    if (!UIController::instance) return;
    UIController::instance->hasleveledup = false;
    ::Show(UIController::instance->notificationLevelUp, false);
});

void UIController::ShowReachedLevel() {
    const int level = Engine::Get()->vidstar->GetLevel();
    ShowPopupLevelup(level, "", VidstarDAO::GetItemsForLevel(level));
    HideLevelNotification();
}

void UIController::TellOfLevel() {
    if (uiNotificationsManager->notification->IsNotificationActive(UINotification::EType::LEVEL_UP)) return;
    UINotification::Data news(UINotification::EType::LEVEL_UP);
    news.title = LocaleManager::getLiteral("_notification_progress_level_title");
    news.des = LocaleManager::getLiteral("_notification_progress_level_desc");
    news.color = UINotification::eventcolor::yellow;
    news.waitTime = 0;
    news.on_top = true;
    uiNotificationsManager->EnqueueNotification(std::move(news));
}

void UIController::HideLevelNotification() {
    DAO::SaveNumber(unseenLevel, 0);
    RemindOfLevel();
}

void UIController::ShowGameOver_Money() {
    ShowGameOver("title_game_over_final", "game_over_final");
}
void UIController::ShowGameOver_Exam() {
    ShowGameOver("title_game_over_final_exam", "game_over_final_exam");
}
