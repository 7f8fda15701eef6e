// Popups that wait for their turn: they come one at a time, and if possible not while the player is busy.
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Picture.h"
#include "services/interface/OpenWords.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/HudRules.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupInfo.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/VideoScreens.h"

using namespace platform;
using Data = UIGenericPopup::Data;
using Kind = UIGenericPopup::EType;
using Sprite = UIController::Sprite;
using Result = UIController::Result;

// ---- Adding a popup to the queue

static Result UntilRead(const Ui::Popup& popup) {
    return OpenWords::Keep({.title = popup.title,
                            .text = popup.text,
                            .button = popup.yes,
                            .picture = popup.picture ? popup.picture->path : "",
                            .face = OpenWords::IdOf(popup.face),
                            .speaker = OpenWords::IdOf(popup.speaker)});
}

void UIController::Say(Ui::Popup popup) {
    if ((popup.face || popup.speaker) && !Game::instance) return;
    const bool isQuestion = !popup.no.empty();
    if (!isQuestion && !popup.answered) popup.answered = UntilRead(popup);
    enMinijuego |= popup.isForContest;  // other news don't take it back, or the contest could never begin
    const bool isWare = popup.face && popup.picture;  // without a face, the picture stands in its place
    Data data{.type = popup.speaker ? Kind::RIVAL
                      : isQuestion  ? Kind::BI
                                    : Kind::HOMO,
              .title = std::move(popup.title),
              .des = std::move(popup.text),
              .textOK = std::move(popup.yes),
              .textNO = std::move(popup.no),
              .sprite = isWare ? nullptr : popup.picture,
              .spriteMarket = isWare ? popup.picture : nullptr,
              .callbackResult = std::move(popup.answered),
              .hasCancel = isQuestion,
              .isForGood = popup.isForGood,
              .goesOn = popup.goesOn,
              .vidstar = popup.speaker,
              .speaker = popup.face ? popup.face->GetID() : 0};
    const auto ask = [this, isAtOnce = popup.isAtOnce](Data ready) {
        isAtOnce ? Show(ready) : Enqueue(std::move(ready));
    };
    if (!popup.face) return ask(std::move(data));
    GetPhoto(popup.face, [ask, data = std::move(data)](Sprite photo) mutable {
        data.sprite = std::move(photo);
        ask(std::move(data));
    });
}

// Puts a popup that continues a speech at the front of the queue, and any other popup at the end.
void UIController::Enqueue(Data popup) {
    const auto place = popup.goesOn ? queuePopups.begin() : queuePopups.end();
    queuePopups.insert(place, std::move(popup));
}

void UIController::ShowPopupMark(int mark, Result callback) {
    if (!callback) callback = OpenWords::Keep({.kind = OpenWords::Kind::Mark, .number = mark});
    Enqueue({.type = Kind::EXAM, .callbackResult = std::move(callback), .mark = mark});
}
void UIController::ShowPopupCPM() {
    if (pupupCPM->isVisible || std::ranges::count(queuePopups, Kind::CPM, &Data::type) > 0) return;
    Enqueue({.type = Kind::CPM, .callbackResult = OpenWords::Keep({.kind = OpenWords::Kind::AboutAds})});
}
void UIController::ShowVideoComments(DAO::Video* v) {
    if (std::ranges::count(queuePopups, v, &Data::video) > 0) return;
    Enqueue({.type = Kind::VIDEO_COMMENTS,
             .callbackResult = OpenWords::Keep(OpenWords::CommentsOn(*v)),
             .video = v});
}

void UIController::ShowMiniHistoria(std::string title, std::string question, std::string textOK,
                                    std::string textNO, Sprite sprite, Result callback) {
    if (IsTherePopupOrQueue()) return;
    Enqueue({.type = Kind::MINI_HISTORIAS,
             .title = std::move(title),
             .des = std::move(question),
             .textOK = std::move(textOK),
             .textNO = std::move(textNO),
             .sprite = std::move(sprite),
             .callbackResult = std::move(callback)});
}

// ---- Whether popups are open or waiting

std::array<Ref<UIGenericPopup>, 7> UIController::GetPopups() const {
    return {popBi, popRival, popInfo, popupMark, popLevelup, popMiniHistorias, pupupCPM};
}
bool UIController::IsTherePopupVisible() const {
    const auto isOpen = [](const auto& box) { return box && box->IsActive(); };
    return std::ranges::any_of(GetPopups(), [](const auto& popup) { return popup && popup->isVisible; }) ||
           (globalAlertPopup && globalAlertPopup->isVisible()) || isOpen(popup_resolve) ||
           isOpen(assignEncargo);
}
bool UIController::IsTherePopupOrQueue() const {
    return !queuePopups.empty() || IsTherePopupVisible();
}
void UIController::resetEnMinijuego() {
    enMinijuego = false;
}

// ---- Showing the waiting popups, checked in each frame

void UIController::Update() {
    ShowRequestedScreen();
    handRests_ = InputEventManager::IsHandMoving() ? 0 : handRests_ + Time::RealDelta();
    if (InputEventManager::IsHandOnGame()) tutorialWaits_ = 0;
    const Ref<Game> game = Game::instance;
    // Seconds without popups: `breath` after each popup and after loading, `firstBreath` after the main
    // tutorial and after the screen about a new season.
    constexpr double breath = 1.5, firstBreath = 10;
    if (Tutorial::IsMainRunning() || IsScreenActive(EPopup::ModaEndOfSeason))
        breathes_ = Time::Now() + firstBreath;
    else if (!game || game->loading || IsTherePopupVisible())
        breathes_ = std::max(breathes_, Time::Now() + breath);
    if (!game || game->loading || !game->GetEngine() || !canResumeTime()) return;
    if (game->GetEngine()->vidstar->LetsTimePass() && !IsThereSomePopupOrScreenVisible())
        ShowScreen(EPopup::TimeWait);
    if (IsTutorialLeftAlone() && DoesMenuGiveWay() && !IsThereSomePopupOrScreenVisible()) return ShowPause();
    if (!pedoMostrarPopUps() && !enMinijuego) return;
    if (!queuePopups.empty() && !IsTherePopupVisible() && (Time::Now() >= breathes_ || IsNextExpected()))
        CheckQueuePopups();
}

// Returns whether tutorials have waited so long for the player that the player must have left. Popups can't
// open then and stop the clock, so months would pass, and exams would be missed. Only a hand on the game sets
// the count back, because a lesson may be put off every night and begin again every morning.
bool UIController::IsTutorialLeftAlone() {
    constexpr float leftAlone = 120;  // real seconds
    const PlayerStateManager* const star = HudRules::Player();
    if (!Tutorial::IsRunning() || !star || star->currentOrder != EOrderActions::OA_None) return false;
    tutorialWaits_ += Time::RealDelta();
    return tutorialWaits_ > leftAlone;
}

// Popups wait while a round menu is open. If a popup has waited too long for that reason, the menu is closed.
bool UIController::DoesMenuGiveWay() {
    constexpr float leftOpen = 15;  // real seconds
    heldUpByMenu_ = IsCicleMenuVisible() ? heldUpByMenu_ + Time::RealDelta() : 0;
    if (heldUpByMenu_ > leftOpen) Hud::CloseMenus();
    return !IsCicleMenuVisible();
}

// Popups also wait while the player uses mouse, keys or gamepad, so that no click hits a popup by accident.
bool UIController::DoesHandRest() {
    // Real seconds. After `longest`, the popup comes in any case.
    constexpr float rest = .6f, longest = 5;
    heldUpByHand_ += Time::RealDelta();
    return handRests_ > rest || heldUpByHand_ > longest;
}

// Returns whether the player expects the next popup: at the start of a contest, or if it continues a speech.
bool UIController::IsNextExpected() const {
    return enMinijuego || queuePopups.front().goesOn;
}

void UIController::CheckQueuePopups() {
    // The player reads comments only at home. Elsewhere, keep only one popup about
    // comments, behind all others.
    if (!Loader::IsInHouse() && queuePopups.front().type == Kind::VIDEO_COMMENTS) {
        Data first = queuePopups.front();
        std::erase_if(queuePopups, [](const Data& popup) { return popup.type == Kind::VIDEO_COMMENTS; });
        queuePopups.push_back(std::move(first));
        return;
    }
    if (!MayShowPopups() || IsThereScreenVisible() || !DoesMenuGiveWay()) return;
    if (!IsNextExpected() && !DoesHandRest()) return;
    heldUpByHand_ = 0;
    auto first = queuePopups.begin();
    // While Mom is visiting, show popups without a speaker's id first, because her popups have none.
    if (AI_Mom::Visiting() && !first->goesOn) {
        const auto hers = std::ranges::find(queuePopups, 0, &Data::speaker);
        if (hers != queuePopups.end()) first = hers;
    }
    const Data next = std::move(*first);
    queuePopups.erase(first);
    Show(next);
}

void UIController::Show(const Data& popup) {
    if (popup.type == Kind::RELATION_CHANGE || popup.type == Kind::VIDEO_RESULT) return;
    // Skip comments that the player has already read.
    if (popup.type == Kind::VIDEO_COMMENTS && popup.callbackResult &&
        !OpenWords::AreOpen(OpenWords::CommentsOn(*popup.video)))
        return;
    SoundManager::playSound(popup.type == Kind::LEVELUP ? "new_relation" : "people_popup_enter");
    switch (popup.type) {
        case Kind::HOMO:
        case Kind::BI:
        case Kind::MARKET_HOMO:
        case Kind::MARKET_BI:
            return popBi->Show(popup);
        case Kind::EXAM:
            return popupMark->Show(popup);
        case Kind::LEVELUP:
            return popLevelup->Show(popup);
        case Kind::RIVAL:
            return popRival->Show(popup);
        case Kind::MINI_HISTORIAS:
            return popMiniHistorias->Show(&popup);
        case Kind::CPM:
            return pupupCPM->Show(popup);
        case Kind::VIDEO_END:
            return ShowScreenAbove(EPopup::VdeoDetail, VideoToShow{popup.video});
        case Kind::VIDEO_COMMENTS:
            return ShowScreenAbove(EPopup::VideoComments, CommentsToRead{popup.video});
        default:
            return;
    }
}
