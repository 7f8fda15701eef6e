// Passes what the running game wants to show or ask on to the screens and the HUD.
#include "services/interface/Ui.h"

#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "services/interface/Errands.h"
#include "services/interface/StaleNews.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIUserInfo.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/video/comments/UIBoxComments.h"

using namespace platform;

namespace {

// Refers to the static itself, so it gives the controller of the moment, null included. A copy
// would keep what instance held at the start of the program.
const Ref<UIController>& screens = UIController::instance;

// Null if there is no controller or if it has no manager, so callers need only one test for both.
UINotificationsManager* NewsDesk() {
    return screens ? screens->uiNotificationsManager.Get() : nullptr;
}
// Null without a controller or without a HUD, in the same way.
UIGame* HudRoot() {
    return screens ? screens->uiGame.Get() : nullptr;
}

}  // namespace

// ---- News

void Ui::Tell(News news) {
    // Without a manager the news is dropped; nothing here keeps it for later.
    if (NewsDesk()) NewsDesk()->EnqueueNotification(std::move(news));
}
void Ui::TellInstead(News news) {
    if (NewsDesk()) NewsDesk()->EnqueueAndReplaceNotification(std::move(news));
}
bool Ui::IsTold(News::EType type) {
    // News counts as told while its box is shown and also while it still waits in the queue.
    // Whoever asks here first doesn't tell it a second time.
    return NewsDesk() && (NewsDesk()->notification->IsNotificationActive(type) || NewsDesk()->IsQueued(type));
}
bool Ui::IsTold(News::EType type, std::int64_t vidstar) {
    // Looks in the same two places, but passes the vidstar on, so that the type alone is not
    // enough.
    return NewsDesk() && (NewsDesk()->notification->IsNotificationActive(type, vidstar) ||
                          NewsDesk()->IsQueued(type, vidstar));
}
void Ui::Withdraw(News::EType type, std::int64_t vidstar) {
    if (NewsDesk()) NewsDesk()->DeleteNotificationByType(type, vidstar);
}
void Ui::TakeBack(const News& news) {
    if (NewsDesk()) NewsDesk()->TakeAwaySame(news);
}
void Ui::TellUnreadAgain() {
    if (NewsDesk()) NewsDesk()->TellUnreadAgain();
}

// ---- Popups, questions, screens

void Ui::Say(Popup popup) {
    if (screens) screens->Say(std::move(popup));
}
void Ui::Answer(Popup popup) {
    // This does nothing, but must be set: without it, saves would keep the popup, and it would come again
    // after loading.
    popup.answered = [](bool) {};
    // Asked before Say, which may itself bring a popup up. With nothing shown the answer comes at
    // once; with another popup open isAtOnce is false.
    popup.isAtOnce = !IsTherePopupVisible();
    Say(std::move(popup));
}
void Ui::ShowPopupMark(int mark, Result callback) {
    if (screens) screens->ShowPopupMark(mark, std::move(callback));
}
void Ui::ShowPopupCPM() {
    if (screens) screens->ShowPopupCPM();
}
void Ui::ShowMiniHistoria(std::string title, std::string question, std::string textOK, std::string textNO,
                          Sprite sprite, Result callback) {
    if (screens)
        screens->ShowMiniHistoria(std::move(title), std::move(question), std::move(textOK), std::move(textNO),
                                  std::move(sprite), std::move(callback));
}
void Ui::ClosePopupForced() {
    if (screens) screens->ClosePopupForced();
}
void Ui::ShowMiniHistoriaResult(const DAO::Mini_historia* historia, std::string text, bool positive) {
    if (screens) screens->ShowMiniHistoriaResult(historia, std::move(text), positive);
}
void Ui::ShowConfirmPopup(std::string message, std::string ok, std::string cancel, Result callback) {
    // Without a controller the callback is dropped, not called with false. A caller must not count
    // on an answer; the same holds for the other questions and popups that take a callback.
    if (screens)
        screens->ShowConfirmPopup(std::move(message), std::move(ok), std::move(cancel), std::move(callback));
}
void Ui::AskBeforeLoss(std::string question, std::string act, std::string keep, Result callback) {
    // Without a controller nothing is asked and nothing is answered, so a window that waits for
    // consent in LeaveWork stays open with its work.
    if (screens)
        screens->AskBeforeLoss(std::move(question), std::move(act), std::move(keep), std::move(callback));
}
void Ui::ShowAlertPopup(std::string message, Result callback) {
    if (screens) screens->ShowAlertPopup(std::move(message), std::move(callback));
}
void Ui::ShowDiskFullAdvise() {
    if (screens) screens->ShowDiskFullAdvise();
}
void Ui::ShowGameOver_Money() {
    if (screens) screens->ShowGameOver_Money();
}
void Ui::ShowGameOver_Exam() {
    if (screens) screens->ShowGameOver_Exam();
}
void Ui::ShowLevelNotification() {
    if (screens) screens->ShowLevelNotification();
}
void Ui::HideAllPopups(Callback callback) {
    if (screens) screens->HideAllPopups(std::move(callback));
}
void Ui::ShowScreen(EPopup screen, Callback opened, std::any given) {
    // Without a controller no screen opens, and opened is not called either.
    if (screens) screens->ShowScreen(screen, std::move(opened), std::move(given));
}
void Ui::HideScreen(EPopup screen) {
    if (screens) screens->HideScreen(screen);
}
void Ui::HideActiveScreen(bool ignoreParent) {
    if (screens) screens->HideActiveScreen(ignoreParent);
}
void Ui::HideAllScreens() {
    if (screens) screens->HideAllScreens();
}
void Ui::ShowCreativityScreen(VideoMaker* video) {
    if (screens) screens->ShowCreativityScreen(video);
}
void Ui::ShowCardsGameScreen(VideoMaker* video, Callback opened) {
    if (screens) screens->ShowCardsGameScreen(video, std::move(opened));
}
void Ui::ShowVideoResult(VideoMaker* video) {
    if (screens) screens->ShowVideoResult(video);
}
void Ui::ShowProfile(VidstarController* vidstar, bool contratar) {
    if (screens) screens->ShowProfile(vidstar, contratar);
}
void Ui::ShowStats(VidstarController* vidstar) {
    if (screens) screens->ShowStats(vidstar, EPopup::Stats, false);
}
void Ui::ShowMissionBrief(Story* story) {
    // A null story opens nothing.
    if (story) ShowScreen(MissionBrief{story});
}
bool Ui::IsScreenActive(EPopup screen) {
    // Without a controller the answer is false, and so it is for the questions that follow, down
    // to IsPauseActive. False can therefore also mean that there is no UI at all.
    return screens && screens->IsScreenActive(screen);
}
bool Ui::WaitsForPlayer() {
    return screens && screens->WaitsForPlayer();
}
bool Ui::IsScreenLoadedAndActive(EPopup screen) {
    return screens && screens->IsScreenLoadedAndActive(screen);
}
bool Ui::IsThereScreenVisible() {
    return screens && screens->IsThereScreenVisible();
}
bool Ui::IsTherePopupVisible() {
    return screens && screens->IsTherePopupVisible();
}
bool Ui::IsTherePopupOrQueue() {
    return screens && screens->IsTherePopupOrQueue();
}
bool Ui::IsThereSomePopupOrScreenVisible() {
    return screens && screens->IsThereSomePopupOrScreenVisible();
}
bool Ui::IsPauseActive() {
    return screens && screens->IsPauseActive();
}
void Ui::ShowAlertUnlessPopup(std::string message) {
    // If a popup is already open, the message is dropped, not put in a queue. Use ShowAlertPopup
    // for one that has to reach the player.
    if (!IsTherePopupVisible()) ShowAlertPopup(std::move(message));
}
bool Ui::OpenFromNews(EPopup screen) {
    return Hud::OpenFromNews(screen);
}

// ---- Which screens are open

bool Ui::Exists() {
    return bool(screens);
}
EPopup Ui::ActiveScreen() {
    // Empty stands for two cases: there is no controller, or there is one without an active
    // screen. Exists tells them apart.
    return screens && screens->activePopup ? screens->activePopup->kind : EPopup::Empty;
}
bool Ui::canResumeTime() {
    // The default is true here, unlike in the questions above: where there is no UI, no screen can
    // hold the clock, and false would keep time from going on.
    return !screens || screens->canResumeTime();
}

// ---- Round menus and boxes over people

void Ui::CreateMenu(vec3 position, const std::vector<MenuData>& options, std::function<void(int)> chosen,
                    Ref<TObject> owner, std::function<std::vector<MenuData>()> now) {
    UISpawner::CreateMenu(position, options, std::move(chosen), owner);
    // The menu can be fetched only after it was created. If none is active or now is empty, Follow
    // is not called, and the options given at the start are all it gets.
    if (UICircularMenu* const menu = UISpawner::GetActiveMenu(); menu && now) menu->Follow(std::move(now));
}
void Ui::CloseMenus() {
    UISpawner::RemoveMenu(-1);
}
void Ui::CloseMenuOf(const TObject& owner) {
    const UICircularMenu* const open = UISpawner::GetActiveMenu();
    // Closes the menu only if it belongs to this owner; one opened over something else stays. The
    // objects are compared by address, so a menu whose queEs is empty never matches.
    if (open && open->queEs.Get() == &owner) CloseMenus();
}
bool Ui::IsMenuOpen() {
    return UISpawner::IsMenuOpen();
}
void Ui::ShowRelationBox() {
    UISpawner::ShowRelationBox();
}
void Ui::HideRelationBox() {
    UISpawner::HideRelationBox();
}
void Ui::ShowCommentsBox(DAO::Video& video, std::int64_t vidstarId) {
    UISpawner::ShowCommentsBox(video, vidstarId);
}
void Ui::showTweetBox(std::string_view text, PlayerStateManager& character, float seconds) {
    UISpawner::showTweetBox(text, character, seconds);
}
void Ui::EndCommentsBoxes(std::int64_t vidstarId) {
    for (UIBoxComments* box : World::Get().FindComponents<UIBoxComments>()) {
        // An id of 0 means all vidstars: with 0, each box that has a vidstar is ended; with 7,
        // only those whose vidstar has the id 7. Boxes without a vidstar are skipped in both
        // cases, which also keeps GetID from being called on null.
        if (!box->vidstar || (vidstarId != 0 && box->vidstar->GetID() != vidstarId)) continue;
        // A tweet is hidden directly, while the other kinds of box end through their own
        // endComments.
        if (box->boxtype == UIBoxComments::BoxType::Tweet)
            box->Hide();
        else
            box->endComments();
    }
}

// ---- Rewards

void Ui::ShowMissionComplete(std::string_view text, bool success, Callback begins, std::string_view title) {
    UISpawner::ShowMissionComplete(text, {}, success, std::move(begins), title);
}
void Ui::StartExpFX(vec3 from, Callback arrived, FXType type) {
    UISpawner::StartExpFX(from, std::move(arrived), type, nullptr, false, {});
}
void Ui::LandGains() {
    UISpawner::LandGains();
}

// ---- The HUD

void Ui::BeginGame() {
    if (screens) screens->Initialize();
}
void Ui::InitHud() {
    if (HudRoot()) HudRoot()->Init();
}
void Ui::ShowHud(bool shown) {
    if (!HudRoot()) return;
    // Switches the canvases and not the HUD's object, which stays active. The refreshing functions
    // below can therefore still reach the HUD while it is unseen.
    for (Canvas* canvas : HudRoot()->GetObject().FindComponents<Canvas>()) canvas->SetEnabled(shown);
}
void Ui::RefreshExperience() {
    // The box with the experience can be missing even if the HUD is there, so both are tested.
    if (HudRoot() && HudRoot()->userInfo) HudRoot()->userInfo->UpdateXP(false);
}
void Ui::RefreshMissions() {
    Hud::RefreshMissions();
}
void Ui::RefreshAlerts() {
    if (HudRoot()) HudRoot()->UpdateBoxOptionsAlerts();
}
void Ui::RefreshCollaborators() {
    if (!HudRoot()) return;
    // Emptied before it is filled again, so that the list holds neither someone twice nor someone
    // who has left.
    HudRoot()->userInfo->ClearCollaborators();
    HudRoot()->userInfo->InitCollaborators();
}
void Ui::ShowIdeasGained(std::int64_t points) {
    // The effect is given the HUD's level box, so without a HUD it is left out.
    if (HudRoot()) UISpawner::TextUpFX({}, FXType::carisma, HudRoot()->uiLevelBox, points, false);
}
void Ui::OpenPhone(PhonePage page) {
    // Set before the screen opens, because ShowScreen is told only the kind of screen and not the
    // page. In the other order the phone could open with the page of an earlier errand.
    Errands::Get().screenToOpen = page;
    ShowScreen(EPopup::Mobile);
}
void Ui::AimArrowAt(Ref<SceneObject> thing) {
    // Only stores the target; showing and hiding the arrow are separate calls. Aim first, then
    // call ShowArrow.
    if (HudRoot()) HudRoot()->targetIconTutorialMobile = thing;
}
void Ui::ShowArrow() {
    if (HudRoot()) HudRoot()->ShowIconTutorialMobile();
}
void Ui::HideArrow() {
    if (HudRoot()) HudRoot()->HideIconTutorialMobile();
}

// ---- The loading screen

void Ui::SetLoadingPercent(float zeroToOne) {
    // Goes straight to UILoading, as HideLoading does, so both work while there is no
    // UIController. The range is 0 to 1: half done is .5, not 50.
    UILoading::instance().SetPercent(zeroToOne);
}
void Ui::HideLoading() {
    UILoading::instance().HideLoading();
}
