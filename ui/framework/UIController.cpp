#include "ui/framework/UIController.h"

#include <algorithm>
#include <array>

#include "characters/camera/CameraControllers.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Pointer.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "services/interface/Errands.h"
#include "services/interface/OpenWords.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "ui/channel/UIChannelScreen.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/Hud.h"
#include "ui/framework/ScreenTemplates.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/UIGame.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupInfo.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/tutorial/UITutorial.h"

using namespace platform;

COMPONENT(UIController, uiGame, canvasHUD, canvasExtra, canvasPopups, uiGameOver, screenscontainer,
          uiNotificationsManager, screenLoadingAlert, tutorial, popBi, popupMark, popLevelup, popRival,
          popInfo, popMiniHistorias, pupupCPM, assignEncargo, globalAlertPopup, notificationLevelUp,
          popup_resolve, selfieCamera)

Ref<UIController> UIController::instance;

namespace {

constexpr std::size_t kinds = EnumCount<EPopup>();

// These screens stay open when another screen opens above them.
constexpr std::array staysBelow{EPopup::VideoCardsGame, EPopup::CreateVideo, EPopup::Shop};

bool HasSlot(EPopup kind) {
    return kind > EPopup::Empty && std::size_t(kind) < kinds;
}
bool HasTemplate(EPopup kind) {  // false for the few kinds without a screen
    if (!ScreenTemplateOf(kind).empty()) return true;
    LogWarning("Warning! Prefab Screen to show not found: ", NameOf(kind));
    return false;
}

}  // namespace

// ---- Setting up, and resetting for another scene

void UIController::Awake() {
    instance = this;
    // Ignore clicks on things in the house while a screen is opening, because a double click would open a
    // menu below that screen.
    constexpr int afterThings = 11;
    static const bool isKnown = (Pointer::AddFinder(afterThings,
                                                    [](vec2, auto& hits) {
                                                        if (instance && instance->_internalshowProcessActive)
                                                            std::erase_if(hits, [](const Pointer::Hit& hit) {
                                                                return !hit.isInterface;
                                                            });
                                                    }),
                                 true);
    (void)isKnown;
    popups.resize(kinds);
    if (screenLoadingAlert) screenLoadingAlert->SetActive(false);
    if (uiGameOver) uiGameOver->SetActive(false);
    ::Show(notificationLevelUp, false);
}

void UIController::OnDestroy() {
    if (instance == this) instance = nullptr;
}

void UIController::Initialize() {
    Errands& errands = Errands::Get();
    errands.openStore = errands.openVideoEditor = false;
    errands.pc_group_selected = 0;
    given_.clear();
    RemoveAllScreensAtStart();
    if (uiNotificationsManager) uiNotificationsManager->Init();
}

void UIController::Reset() {
    Errands::Get().openStore = Errands::Get().openVideoEditor = false;
    CancelCurrentInternalShowScreen();
    RemoveAllScreensAtStart();  // they may show a game that is no longer loaded
    requests_.clear();
    queuePopups.clear();
    resetEnMinijuego();  // a contest may have been left before its first popup was read
    OpenWords::Interrupted();
    for (const Ref<UIGenericPopup>& popup : GetPopups())
        if (popup) popup->OutSilent();
    if (globalAlertPopup) globalAlertPopup->Out();
    ::Show(notificationLevelUp, false);
    Hud::Reset();
    if (tutorial) tutorial->Reset();
}

// ---- Opening a screen

void UIController::ShowScreen(EPopup pop, Callback callback, std::any given) {
    if (_internalshowProcessActive) {
        const bool isAskedTwice = pop == opening_ && !callback && !given.has_value();
        if (!isAskedTwice) requests_.push_back({pop, std::move(callback), std::move(given)});
        return;
    }
    given_[pop] = std::move(given);
    for (const Ref<UIGenericPopup>& popup : GetPopups()) {
        if (!popup || !popup->isVisible) continue;
        if (const UIGenericPopup::Data* data = popup->Unanswered()) queuePopups.push_front(*data);
        popup->OutSilent();
    }
    // Below the new screen's keys, these two couldn't be answered any more.
    if (popup_resolve) popup_resolve->Close();
    if (assignEncargo) assignEncargo->Close();
    if (pop == EPopup::VideoResult) HideScreen(EPopup::CreateVideo);    // the video is finished
    if (activePopup && !activePopup->IsShown()) activePopup = nullptr;  // it was closed from elsewhere
    if (pop == EPopup::Empty) {
        if (activePopup) activePopup->Out({});
        return;
    }
    if (activePopup && activePopup->IsShown()) {
        if (!HasTemplate(pop)) return;  // keep the open screen
        if (!std::ranges::count(staysBelow, activePopup->kind)) {
            const Ref<UIGenericScreen> closing = activePopup;
            closing->Out([this, pop, callback = std::move(callback)]() mutable {
                ShowNext(pop, std::move(callback));
            });
            if (closing && closing->kind != pop) lastPopup = closing;
            return;
        }
    }
    Hud::CloseMenus();
    lastPopup = nullptr;
    if (uiGame) uiGame->fromMenuHud = false;  // the options menu sets this once it has opened a screen
    ShowNext(pop, std::move(callback));
}

void UIController::ShowRequestedScreen() {
    if (_internalshowProcessActive || requests_.empty()) return;
    Request next = std::move(requests_.front());
    requests_.pop_front();
    ShowScreen(next.screen, std::move(next.callback), std::move(next.given));
}

void UIController::ShowScreenAbove(EPopup pop, std::any given) {
    UIGenericScreen* const screen = GetScreen(pop);
    if (!screen) return;
    screen->given = given_[pop] = std::move(given);
    screen->In({});
}

void UIController::ShowNext(EPopup pop, Callback callback) {
    CancelCurrentInternalShowScreen();
    showRoutine_ = StartRoutine(InternalShowScreen(pop, std::move(callback)));
}

// Loading begins one frame later, so that the loading sign is drawn.
Routine UIController::InternalShowScreen(EPopup pop, Callback callback) {
    _internalshowProcessActive = true;
    opening_ = pop;
    HidePause();  // the player may have paused while the camera was moving
    if (screenLoadingAlert) screenLoadingAlert->SetActive(true);
    co_await NextFrame();
    UIGenericScreen* const screen = GetScreen(pop);
    co_await NextFrame();
    activePopup = screen;
    if (activePopup) {
        activePopup->given = given_[pop];
        activePopup->before = nullptr;
        Guarded([this] { activePopup->In({}); }, [pop] { return Join("opening ", NameOf(pop)); });
        SoundManager::playSound("show_popup");
    }
    if (screenLoadingAlert) screenLoadingAlert->SetActive(false);
    co_await NextFrame();
    _internalshowProcessActive = false;
    showRoutine_ = 0;
    if (callback && activePopup) callback();
}

void UIController::CancelCurrentInternalShowScreen() {
    if (!_internalshowProcessActive) return;
    StopRoutine(showRoutine_);
    showRoutine_ = 0;
    _internalshowProcessActive = false;
    if (screenLoadingAlert) screenLoadingAlert->SetActive(false);
}

// ---- Loading screens, and dropping those that were hidden for a while

UIGenericScreen* UIController::GetScreen(EPopup type) {
    if (!HasSlot(type)) {
        LogError("There is no screen number ", int(type), ": services/interface/EPopup.h names them all");
        return nullptr;
    }
    Ref<UIGenericScreen>& slot = popups[std::size_t(type)];
    if (!slot) {
        if (!HasTemplate(type)) return nullptr;
        const std::string path = Join("New_GUI/", ScreenTemplateOf(type));
        SceneObject& object = World::Get().Instantiate(path, screenscontainer.Get());
        slot = object.FindComponent<UIGenericScreen>();
        object.SetActive(false);
        if (slot)
            slot->kind = type;
        else
            LogError("assets/", path, ".xml: a screen needs a component derived from UIGenericScreen");
    }
    if (type != EPopup::MissionBrief) screenTimeTable[type] = Time::RealNow();
    CheckScreenDiscardTimes();
    return slot.Get();
}

bool UIController::IsOnWayBack(const UIGenericScreen& screen) const {
    return lastPopup && (lastPopup == &screen || lastPopup->before == &screen);
}

void UIController::CheckScreenDiscardTimes() {
    bool isSomeGone = false;
    for (auto at = screenTimeTable.begin(); at != screenTimeTable.end();) {
        const Ref<UIGenericScreen> screen = popups[std::size_t(at->first)];
        const bool isOld = Time::RealNow() - at->second > ScreenDiscardTime;
        if (!isOld || (screen && (screen->IsShown() || IsOnWayBack(*screen)))) {
            ++at;
            continue;
        }
        if (screen) DestroyGenericScreen(*screen, false);
        at = screenTimeTable.erase(at);
        isSomeGone = true;
    }
    if (isSomeGone) Resources::DropUnused();
}

void UIController::DestroyGenericScreen(UIGenericScreen& screen, bool removeFromTimetable) {
    const auto slot = std::find(popups.begin(), popups.end(), &screen);
    if (slot == popups.end()) {
        LogWarning(screen.GetObject().name, " not found in popup List on UIController -> already removed?");
    } else {
        *slot = nullptr;
        if (removeFromTimetable) screenTimeTable.erase(EPopup(slot - popups.begin()));
    }
    screen.GetObject().Destroy();
}

void UIController::RemoveAllScreensAtStart() {
    for (const Ref<UIGenericScreen>& screen : std::vector(popups))
        if (screen) DestroyGenericScreen(*screen, true);
}

// ---- Closing, and going back

void UIController::HideScreen(EPopup pop) {
    if (HasSlot(pop) && popups[std::size_t(pop)]) popups[std::size_t(pop)]->Out({});
}

void UIController::HideActiveScreen(bool ignoreParent) {
    const Ref<UIGenericScreen> closing = activePopup;
    const EPopup parent = closing ? closing->parentScreen : EPopup::Empty;
    CancelCurrentInternalShowScreen();
    if (closing)
        closing->Out([this, parent, ignoreParent] {
            if (!ignoreParent && HasSlot(parent) && lastPopup == popups[std::size_t(parent)])
                ShowScreen(parent, {}, given_[parent]);
        });
}

void UIController::Leave(const UIGenericScreen& closed) {
    if (activePopup && activePopup != &closed && activePopup->IsShown()) return;
    activePopup = nullptr;
    for (const EPopup kind : staysBelow)
        if (IsScreenActive(kind)) activePopup = popups[std::size_t(kind)];
}

bool UIController::HideAndActiveLastScreen() {
    const Ref<UIGenericScreen> closing = activePopup;
    if (!closing) return false;
    if (dynamic_cast<UIChannelScreen*>(closing.Get()) && dynamic_cast<UIChannelScreen*>(lastPopup.Get()))
        lastPopup = nullptr;
    closing->Out([this] {
        if (!lastPopup) return;
        activePopup = lastPopup;
        lastPopup = std::exchange(activePopup->before, nullptr);
        activePopup->In({});
    });
    return true;
}

void UIController::HideAllScreens() {
    requests_.clear();
    for (const Ref<UIGenericScreen>& screen : std::vector(popups))
        if (screen && screen->IsShown()) screen->Out({});
    if (uiGameOver) uiGameOver->SetActive(false);
    if (activePopup) activePopup->Out({});
}

// ---- Which screens are open

bool UIController::IsScreenActive(EPopup type) const {
    return HasSlot(type) && popups[std::size_t(type)] && popups[std::size_t(type)]->IsShown();
}
bool UIController::IsScreenLoadedAndActive(EPopup type) const {
    return HasSlot(type) && popups[std::size_t(type)] && popups[std::size_t(type)]->GetObject().IsActive();
}
bool UIController::isMobileActive() const {
    return IsScreenActive(EPopup::Mobile);
}

bool UIController::IsThereScreenVisible() const {
    if (activePopup && activePopup->GetObject().IsActive()) return true;
    constexpr EPopup others[] = {EPopup::Shop,           EPopup::Options,     EPopup::MissionBrief,
                                 EPopup::VdeoDetail,     EPopup::VideoResult, EPopup::VideoComments,
                                 EPopup::VideoCardsGame, EPopup::CreateVideo, EPopup::EncargosNetwork,
                                 EPopup::CourseResults};
    return std::any_of(std::begin(others), std::end(others),
                       [this](EPopup kind) { return IsScreenActive(kind); });
}
bool UIController::IsSomeScreenOpen() const {
    return _internalshowProcessActive || !requests_.empty() ||
           std::ranges::any_of(popups, [](const auto& screen) { return screen && screen->IsShown(); });
}
bool UIController::IsThereSomePopupOrScreenVisible() const {
    return IsTherePopupVisible() || IsThereScreenVisible() || IsCicleMenuVisible() || IsMiniGameVisible();
}
bool UIController::IsCicleMenuVisible() const {
    return Hud::IsMenuOpen();
}

// The clock asks this before each step, so this function names everything that pauses the whole game. What
// stops only the calendar stands in WaitsForPlayer.
bool UIController::canResumeTime() const {
    const Ref<Game>& game = Game::instance;
    // Wherever the camera flies, a screen opens that stops the clock.
    const bool isScreenToCome = _internalshowProcessActive || !requests_.empty() ||
                                (game && game->cameras && game->cameras->IsMovingCamera());
    const auto stopsIt = [](const auto& one) {
        return one && one->StopsTime && one->GetObject().IsActiveSelf();
    };
    const auto isOpen = [](const auto& box) { return box && box->IsActive(); };
    return !isScreenToCome && std::ranges::none_of(popups, stopsIt) &&
           std::ranges::none_of(GetPopups(), stopsIt) && !isOpen(globalAlertPopup) &&
           !isOpen(popup_resolve) && !isOpen(assignEncargo) && !Hud::HoldsTime() &&
           !(tutorial && tutorial->IsSpeaking());
}

// ---- The pause screen

void UIController::ShowPause() {
    if (_internalshowProcessActive) return;
    if (!_pauseScreen) _pauseScreen = GetScreen(EPopup::Options);
    SoundManager::playSound("show_popup");
    if (_pauseScreen && !_pauseScreen->IsShown()) _pauseScreen->In({});
}
bool UIController::IsPauseActive() const {
    return _pauseScreen && _pauseScreen->IsShown();
}
void UIController::HidePause() {
    if (_pauseScreen) _pauseScreen->Out({});
}

// ---- Showing and hiding the canvases of the HUD

void UIController::ShowCanvasHUD() {
    ::Show(canvasHUD, true), ::Show(canvasExtra, true);
}
void UIController::HideCanvasHUD() {
    ::Show(canvasHUD, false), ::Show(canvasExtra, false);
}
void UIController::ShowSupCanvasHUD() {
    if (canvasHUD) canvasHUD->MoveTo(vec2(0)), canvasHUD->FadeTo(1);
    if (canvasExtra) canvasExtra->FadeTo(1);
    if (uiNotificationsManager && Loader::IsInHouse()) uiNotificationsManager->GetObject().SetActive(true);
}
void UIController::HideSupCanvasHUD() {
    if (canvasHUD) canvasHUD->MoveTo(vec2(0, -hudSlides)), canvasHUD->FadeTo(0);
    if (canvasExtra) canvasExtra->FadeTo(0);
    if (uiNotificationsManager) uiNotificationsManager->GetObject().SetActive(false);
}
