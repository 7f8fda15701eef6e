#include "characters/content/video/VideoOrder.h"

#include <map>

#include "characters/machine/WaitingOrders.h"
#include "data/OfThisGame.h"
#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/video/VideoTitle.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/work/TGenericInstrument.h"

std::shared_ptr<VideoMaker> VideoOrder::VideoOf(const PlayerStateManager& character) {
    return character.vidstar ? Engine::Get()->GetCurrentWorkingVideo(character.vidstar->GetID()) : nullptr;
}

std::shared_ptr<VideoMaker> VideoOrder::FilmOf(std::int64_t vidstar) {
    using enum VideoMaker::EState;
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(vidstar);
    if (!video) return nullptr;
    // An automatic video gets its clips only when it is finished.
    const bool isMadeItself =
        video->data->Automatic == 1 && (video->status == Recording || video->status == Editing);
    return !video->clips.empty() || isMadeItself || video->status == Pending ? video : nullptr;
}

// False while the video waits for its computer or for publishing, because its maker then only passes the
// time.
static bool IsAtVideo(const PlayerStateManager& character) {
    const auto video = VideoOrder::VideoOf(character);
    return video && video->status != VideoMaker::EState::Pending &&
           character.currentOrder == EOrderActions::OA_CreateVideo;
}

bool VideoOrder::IsFreeFor(PlayerStateManager& character, TObject& place) {
    const Game::Character first = place.NextUser();
    return !first || first == &character ||
           (!first->IsMainPlayer() && !(first->isCollaborator && IsAtVideo(*first)));
}

// True if the player's star is on the way to this place, or uses it.
static bool IsWantedByStar(const TObject& place) {
    const Game::Character star = PlayersBody();
    const PlayerStateManager::Order order = star ? star->currentOrderQueue : nullptr;
    return order && order->isActive && order->targetObject == &place;
}

bool VideoOrder::CanTake(PlayerStateManager& character, TObject& place) {
    return IsFreeFor(character, place) && (character.IsMainPlayer() || !IsWantedByStar(place));
}

void VideoOrder::AskToGetUp(const PlayerStateManager& character, TObject& place) {
    if (const Game::Character user = place.NextUser(); place.isBeingUsed && user && user != &character)
        user->CancelCurrentAction();
}

bool VideoOrder::Send(PlayerStateManager& character, EPlayerStates state, EPlayerActions action,
                      VidstarAction step) {
    character.GoOnAs(state, action);
    character.vidstar->setAction(VidstarAction::Idle);
    character.vidstar->nextAction = step;
    return true;
}

Refusal VideoOrder::WhyAway(const PlayerStateManager& teammate) {
    const bool isOnHoliday = Engine::Get()->collaborators->IsOnVacation(teammate.vidstarID);
    return {isOnHoliday ? "refused_holiday" : "refused_not_here", teammate.vidstar->name()};
}

bool VideoOrder::SendBoth(PlayerStateManager& character, const VideoMaker& video, EPlayerStates state,
                          EPlayerActions action) {
    const Game::Character partner =
        video.collaborator ? Game::instance->GetPlayerInSceneWithId(video.collaborator->GetID()) : nullptr;
    if (!partner) {
        const auto text = [&](std::string_view key) {
            return LocaleManager::getLiteral(key, "name", video.collaborator->name());
        };
        Ui::AskBeforeLoss(text("video_partner_gone"), text("video_partner_gone_drop"),
                          text("video_partner_gone_keep"), [who = platform::Ref(&character)](bool drops) {
                              if (drops && who) DropVideo(*who);
                          });
        return Wait(character);
    }
    if (!partner->IsActive()) {  // a teammate who is away will come back
        character.Explain(WhyAway(*partner));
        return Wait(character);
    }
    OrderQueue& order = *character.currentOrderQueue;
    order.targetPlayer = character.targetPlayer = partner;
    order.playerIsActive = character.playerIsActive = true;
    return Send(character, state, action);
}

bool VideoOrder::Pause(PlayerStateManager& character) {
    character.PauseCurrentAction();
    return false;
}
bool VideoOrder::Wait(PlayerStateManager& character) {
    character.vidstar->setAction(VidstarAction::Idle);
    return Pause(character);
}

// The places that paused orders wait for, by the id of the order.
static DAO::OfThisGame<std::map<int, platform::Ref<TObject>>> takenPlaces;

// The key of the text that says why the order can't be done at this place now; empty if it can.
static std::string_view WhatKeepsFrom(TObject& place, PlayerStateManager& character, EOrderActions order) {
    auto* const computer = dynamic_cast<TComputer*>(&place);
    const bool isVideo = order == EOrderActions::OA_CreateVideo;
    const auto video = isVideo ? VideoOrder::VideoOf(character) : nullptr;
    if (computer && computer->IsWornOut() && (!isVideo || (video && video->data->Automatic)))
        return "order_waits_repair";
    const PlayerStateManager* const first = VideoOrder::FirstWaiter(character, place);
    const auto* const instrument = dynamic_cast<const TGenericInstrument*>(&place);
    if (!VideoOrder::CanTake(character, place) || (first && IsAuto(first->currentStateEnum)) ||
        (instrument && !Engine::Get()->objectsLoader->CheckFreeMusicSeat()))
        return "order_waits_place";
    return computer && isVideo && Game::instance->IsComputerRenderingOrUploading(*computer)
               ? "order_waits_upload"
               : "";
}

bool VideoOrder::WaitsForPlace(const OrderQueue& order) {
    return !order.isActive && takenPlaces->contains(order.id);
}

bool VideoOrder::GoesOnByItself(const OrderQueue& order) {
    return order.isActive || WaitsForPlace(order);
}

std::string_view VideoOrder::WhatItWaitsFor(PlayerStateManager& character, const OrderQueue& order) {
    const auto taken = takenPlaces->find(order.id);
    return order.isActive || taken == takenPlaces->end() || !taken->second
               ? ""
               : WhatKeepsFrom(*taken->second, character, order.order);
}

// Names the desk as well, because the player may look at another one, which is free.
static std::string ReasonAt(const TObject& place, std::string_view why) {
    std::string reason = LocaleManager::getLiteral(why);
    if (!dynamic_cast<const TComputer*>(&place)) return reason;
    const std::string number = std::to_string(place.GetGroup() + 1);
    return LocaleManager::getLiteral("_puesto_trabajo_num", "n", number) + " · " + reason;
}

std::string VideoOrder::WhyItWaits(PlayerStateManager& character, const OrderQueue& order) {
    const std::string_view why = WhatItWaitsFor(character, order);
    return why.empty() ? "" : ReasonAt(*takenPlaces->at(order.id), why);
}

static void TellThatVideoWaits(const PlayerStateManager& character, std::string why) {
    const PlayerStateManager::Order& order = character.currentOrderQueue;
    News news(News::EType::NEWS);
    if (Ui::IsTold(news.type, character.vidstarID)) return;
    news.title = LocaleManager::getLiteral("video_waits_title");
    news.des = std::move(why);
    news.icon = "🎬";
    news.color = News::eventcolor::blue;
    news.vidstar = character.vidstarID;
    news.joinsEarlier = true;  // because a video that still waits is told again with each homecoming
    news.UpdateCallback = [who = platform::Ref(&character), id = order->id](ShownNews& box) {
        const auto isPaused = [id](const auto& one) { return one->id == id && !one->isActive; };
        if (!who || std::ranges::none_of(who->actionQueue, isPaused)) box.HideNotification(2);
    };
    Ui::Tell(std::move(news));
}

void VideoOrder::WaitForPlace(PlayerStateManager& character, TObject& place) {
    const PlayerStateManager::Order& order = character.currentOrderQueue;
    const std::string_view why = order ? WhatKeepsFrom(place, character, order->order) : "";
    if (why.empty()) return;
    (*takenPlaces)[order->id] = place;
    const bool isUnfinished = order->order == EOrderActions::OA_CreateVideo && VideoOf(character);
    if (character.IsMainPlayer() && isUnfinished) TellThatVideoWaits(character, ReasonAt(place, why));
}
void VideoOrder::TakeUpWhatWaits(PlayerStateManager& character) {
    if (takenPlaces->empty() || !character.IsMainPlayer()) return;
    for (const PlayerStateManager::Order& order : std::vector(character.actionQueue)) {
        const auto taken = takenPlaces->find(order->id);
        if (taken == takenPlaces->end() || order->waitsForEvent || !WhatItWaitsFor(character, *order).empty())
            continue;
        character.ResumAction(order->id);
    }
}
void VideoOrder::ForgetPlace(const OrderQueue& order) {
    takenPlaces->erase(order.id);
}

bool VideoOrder::Cancel(PlayerStateManager& character) {
    character.CancelCurrentAction();
    return false;
}

// ---- A new video.

void VideoOrder::CancelFirst(PlayerStateManager& character, EOrderActions kind) {
    const auto order = std::ranges::find(character.actionQueue, kind, &OrderQueue::order);
    if (order != character.actionQueue.end()) character.CancelCurrentAction((*order)->id);
}

void VideoOrder::DropVideo(PlayerStateManager& character) {
    CancelFirst(character, EOrderActions::OA_CreateVideo);
    if (character.currentOrder == EOrderActions::OA_CreateVideo) character.CancelCurrentAction();
    if (character.IsMainPlayer()) WaitingOrders::ForgetVideo();
    // Cancel the video last, because the orders still need it to close its screens.
    Engine::Get()->CancelCurrentWorkingVideo(character.vidstar->GetID());
}

void VideoOrder::AskDespiteStrikes(std::int64_t maker, std::function<void()> goOn) {
    if (!Strikes::ForbidPublishing(ChannelDAO::getChannel()->Id, maker)) return goOn();
    Ui::ShowConfirmPopup(LocaleManager::getLiteral("film_despite_strikes"),
                         LocaleManager::getLiteral("film_despite_strikes_yes"),
                         LocaleManager::getLiteral("_cancel"), [goOn = std::move(goOn)](bool films) {
                             if (films) goOn();
                         });
}

Refusal VideoOrder::WhyNotBegin(PlayerStateManager& character) {
    // Beginning a video first cancels these two orders, which makes room in a full queue.
    using enum EOrderActions;
    const bool makesRoom =
        character.IsOrderEnqueued(OA_CreateVideo) || character.IsOrderEnqueued(OA_PhotocallExit);
    return makesRoom || !character.IsMainPlayer() ? Refusal{} : character.WhyNot({OA_CreateVideo, character});
}

void VideoOrder::AskToReplace(PlayerStateManager& character, std::function<void()> goOn) {
    if (const Refusal refusal = WhyNotBegin(character)) return character.Explain(refusal);
    goOn = [maker = character.vidstarID, begin = std::move(goOn)] { AskDespiteStrikes(maker, begin); };
    const auto old = FilmOf(character.vidstarID);
    if (!old) return goOn();
    // The old video may have no title yet. Then use a proposed one.
    const std::string title = old->data->Title.empty() ? ProposeTitle(*old) : old->data->Title;
    Ui::AskBeforeLoss(LocaleManager::getLiteral("video_replaces_film", "title", title),
                      LocaleManager::getLiteral("video_partner_gone_drop"),
                      LocaleManager::getLiteral("video_partner_gone_keep"),
                      [goOn = std::move(goOn)](bool drops) {
                          if (drops) goOn();
                      });
}

void VideoOrder::Begin(PlayerStateManager& character, const std::shared_ptr<VideoMaker>& video,
                       platform::Ref<TObject> place) {
    if (video->IsWithFriend() && !Game::instance->GetPlayerInSceneWithId(video->collaborator->GetID()))
        return;
    Engine::Get()->videoMaker.push_back(video);
    Tutorial::CompleteObjective(EObjective::EscogeJuego);
    video->NextStep();
    if (character.IsMainPlayer()) {
        OrderQueue order(EOrderActions::OA_CreateVideo, character, place);
        order.playerIsActive = bool(place);
        character.EnqueueAction(std::move(order));
        return;
    }
    if (!character.IsActive()) return;  // a teammate who is away begins it after coming back
    character.CancelAllOrders();
    character.ChangeState(EPlayerStates::PS_Idle);
    character.CreateVideo(0);
}

// ---- Waiting for a place, and leaving it.

PlayerStateManager* VideoOrder::FirstWaiter(PlayerStateManager& character, TObject& place) {
    Game::Character first = place.NextUser();
    auto* const console = dynamic_cast<TGenericConsole*>(&place);
    if ((!first || first == &character) && console &&
        console->platform != TGenericConsole::GamingPlatform::PC)
        if (const auto other = Game::instance->GetUsedConsoleInGroup(&character, *console))
            first = other->NextUser();
    return first == &character ? nullptr : first.Get();
}

void VideoOrder::Interrupt(PlayerStateManager& character) {
    if (character.IsMainPlayer() && character.currentOrder == EOrderActions::OA_CreateVideo)
        character.PauseCurrentAction();
    else
        character.CancelCurrentAction();
}

void VideoOrder::GiveWay(PlayerStateManager& character, bool mayWait) {
    const PlayerStateManager::Order order = character.currentOrderQueue;
    if (mayWait && order && order->targetObject) WaitForPlace(character, *order->targetObject);
    if (!mayWait)
        character.CancelCurrentAction();
    else if (!character.isCollaborator)  // a teammate keeps the order, and tries again
        Interrupt(character);
    character.EndAction();
    character.ChangeState(EPlayerStates::PS_Idle);
}

void VideoOrder::GiveUpVideo(PlayerStateManager& character) {
    Engine::Get()->CancelCurrentWorkingVideo(character.vidstarID);
    character.CancelCurrentAction();
    character.ChangeState(EPlayerStates::PS_Idle);
}

void VideoOrder::PutOff(std::int64_t maker) {
    Engine::Get()->OnVideoStateChanged(maker);
    const Game::Character player = Game::instance->player.front();
    if (const auto character = Game::instance->GetPlayerFromId(maker, false);
        character && character != player)
        character->CancelCurrentAction(-1);
    const auto order = std::ranges::find_if(player->actionQueue, [&](const auto& one) {
        return maker == player->vidstarID
                   ? one->order == EOrderActions::OA_CreateVideo
                   : one->order == EOrderActions::OA_WaitVideo && one->id_vidstar_video == maker;
    });
    if (order != player->actionQueue.end()) player->PauseCurrentAction((*order)->id);
}

void VideoOrder::LetTeamGoOn() {
    for (const Game::Character& mate : Game::instance->player) {
        if (!mate || mate->IsMainPlayer() || mate->currentOrder != EOrderActions::OA_CreateVideo ||
            mate->currentAction != EPlayerActions::PA_StandThink)
            continue;
        mate->CancelAllOrders();
        mate->ChangeState(EPlayerStates::PS_Idle);
        mate->CreateVideo(mate->vidstar->GetID());
    }
}

void VideoOrder::CloseArcadeGame(PlayerStateManager& leaving) {
    if (!leaving.IsMainPlayer()) return;  // the player may be at the arcade machine while the others film
    const auto isOpen = [] {
        return MiniGameController::currentMiniGame && MiniGameController::currentMiniGame->IsActive();
    };
    if (isOpen()) MiniGameController::CloseCurrentMinigame();
    const auto video = isOpen() ? VideoOf(leaving) : nullptr;
    if (!video) return;
    video->NextStep();
    if (!leaving.currentOrderQueue || leaving.currentOrderQueue->isActive)
        Engine::Get()->OnVideoStateChanged(video->data->Id_vidstar);
}

void VideoOrder::CloseCards() {
    if (Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame)) Ui::HideScreen(EPopup::VideoCardsGame);
}

void VideoOrder::ResumeComments(const PlayerStateManager& leaving) {
    if (leaving.IsMainPlayer() || Game::instance->player.empty()) return;
    PlayerStateManager& main = *Game::instance->player.front();
    const auto order =
        std::ranges::find(main.actionQueue, EOrderActions::OA_ResponseComents, &OrderQueue::order);
    if (order != main.actionQueue.end() && !(*order)->waitsForEvent) main.ResumAction((*order)->id);
}
