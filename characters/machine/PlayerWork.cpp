// What a character has to do with videos, collections and fashion. See PlayerStateManager.h.
#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/content/video/PlayerCreateVideoHelper.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;
using enum EOrderActions;
using Step = VideoMaker::EState;

namespace {

bool IsUnboxing(const VideoMaker& video) {
    return video.channelType == ChannelType::Gaming && video.videoType == VideoType::Game_Unboxing;
}

void PutUnboxedAway() {  // the game that the star held into the camera
    const Ref<Game>& game = Game::instance;
    if (!game || !Loader::IsInHouse() || !game->box || !game->box->goUnboxing) return;
    if (game->itemsAssigner) game->itemsAssigner->DisposeFactoyItem(game->box->goUnboxing);
    game->box->goUnboxing = nullptr;
}

}  // namespace

// ---------------------------------------------------------------- videos

bool PlayerStateManager::CreateVideo(std::int64_t id) {
    const Ref<Engine> engine = Engine::Get();
    if (!vidstar || !Game::instance || !engine) return false;
    const Engine::Video video = engine->GetCurrentWorkingVideo(vidstar->GetID());
    if (!video || !video->data) return false;
    engine->pendingWorkingVideoMaker = video;
    if (currentOrder != OA_CreateVideo) Take(std::make_shared<OrderQueue>(OA_CreateVideo, *this, id));
    switch (video->status) {
        case Step::Thinking:
            return PlayerCreateVideoHelper::GoThink(*this);
        case Step::Editing:
            return PlayerCreateVideoHelper::GoEdit(*this);
        case Step::Recording:
            break;
        default:
            return false;
    }
    if (!IsUnboxing(*video)) return PlayerCreateVideoHelper::GoRecord(*this);
    if (!Loader::IsInHouse()) {
        engine->CancelCurrentWorkingVideo(engine->vidstar->GetID());
        return false;
    }
    if (Game::instance->box) return PlayerCreateVideoHelper::GoRecord(*this);
    PauseCurrentAction();  // there is no delivery box here
    return false;
}

void PlayerStateManager::GoOnWithVideo() {
    const Ref<Engine> engine = Engine::Get();
    const std::int64_t maker = currentOrderQueue ? currentOrderQueue->id_vidstar_video : 0;
    const Engine::Video video = engine->GetCurrentWorkingVideo(maker ? maker : engine->vidstar->GetID());
    if (!video || VideoMaker::IsVideoPublished(video.get())) {
        // After a video that made itself, its maker still plans to cut, and the star may hold a new game.
        if (IsMainPlayer()) PutUnboxedAway();
        if (vidstar) vidstar->nextAction = VidstarAction::Idle;
        return Finish();
    }
    const bool hasWork = video->status == Step::Recording || video->status == Step::Editing;
    if (!hasWork || !CreateVideo(0)) PauseCurrentAction();
}

// Ends the wait for a teammate's video once the video is published or gone. If the teammate isn't working on
// the video, the wait is paused, and the player can resume it.
void PlayerStateManager::CheckWaitedVideo() {
    const auto isMade = [](const Order& order) {
        if (order->order != OA_WaitVideo) return false;
        const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(order->id_vidstar_video);
        return !video || VideoMaker::IsVideoPublished(video.get());
    };
    const auto made = std::ranges::find_if(actionQueue, isMade);
    if (made != actionQueue.end())
        return *made == currentOrderQueue && currentOrder == OA_WaitVideo ? Finish()
                                                                          : CancelCurrentAction((*made)->id);
    if (currentOrder != OA_WaitVideo || !currentOrderQueue) return;
    const Ref<PlayerStateManager> maker =
        Game::instance->GetPlayerFromId(currentOrderQueue->id_vidstar_video);
    if (!maker || maker->currentOrder != OA_CreateVideo) PauseCurrentAction();
}

void PlayerStateManager::WaitCreateVideo() {
    EndAction();
    if (!currentOrderQueue) return;
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(currentOrderQueue->id_vidstar_video);
    if (!video) return CancelCurrentAction();
    const Ref<PlayerStateManager> maker = Game::instance->GetPlayerFromId(video->data->Id_vidstar);
    if (maker && maker->GetObject().IsActive())
        maker->CreateVideo(0);
    else {
        if (maker) Explain(VideoOrder::WhyAway(*maker));
        PauseCurrentAction();
    }
}

void PlayerStateManager::EndCutting() {
    if (vidstar->nextAction == VidstarAction::Idle) EndAction();
    if (isCollaborator) order_ = nullptr;  // a teammate isn't at work any more, and shows that it is done
}

void PlayerStateManager::LeaveVideo(bool cancelled) {
    const Ref<Engine> engine = Engine::Get();
    const Engine::Video video = engine ? engine->GetCurrentWorkingVideo(vidstarID) : nullptr;
    if (!video) return;
    if (cancelled && video->data && !video->data->Automatic) Ui::HideActiveScreen();
    if (IsUnboxing(*video)) PutUnboxedAway();
    if (cancelled && video->videoType == VideoType::Vlog) hasDoneVlog = false;
    video->FireEvent_VideoNextStep();
    // Cancel a vlog or an interview that is left while it is being recorded outside the house, because it
    // can't be continued on another day, and the evening would wait for it forever.
    if (!Loader::IsInHouse() && video->status == Step::Recording && IsAboutStar(video->videoType))
        engine->CancelCurrentWorkingVideo(vidstarID);
}

bool PlayerStateManager::ReponseComents(const OrderQueue&) {
    return vidstar && Game::instance && Engine::Get() && PlayerCreateVideoHelper::GoCommnet(*this);
}

void PlayerStateManager::AnswerComments(const OrderQueue& order) {
    const std::vector<Ref<TObject>>& things = Game::instance->tObjects;
    const bool hasMonitor = std::any_of(things.begin(), things.end(), [](const Ref<TObject>& thing) {
        return dynamic_cast<TMonitor*>(thing.Get()) && thing->GetObject().IsActive();
    });
    const bool canRead = !Loader::Here().momVisits || hasMonitor;
    const DAO::Link<DAO::Video> video = DAO::DAOExcel::Video->getByid(order.id_vidstar_video);
    if (!canRead || !video) return CancelCurrentAction();
    GoOnAs(EPlayerStates::PS_ComputerUse, EPlayerActions::PA_ResponseComents);
    Ui::ShowCommentsBox(*video, vidstarID);
    ReponseComents(order);
}

// ---------------------------------------------------------------- collections

void PlayerStateManager::OpenCollection(const OrderQueue& order) {
    const Ref<Engine> engine = Engine::Get();
    const Ref<VidstarController> selected = engine ? engine->GetSelectedVidstar() : nullptr;
    const Engine::Video video = selected ? engine->GetCurrentWorkingVideo(selected->GetID()) : nullptr;
    if (video && video->status == Step::Pending && Ui::Exists()) return Ui::ShowVideoResult(video.get());
    CollectionEnter(order);
}

void PlayerStateManager::CollectionEnter(const OrderQueue& order) {
    id_vidstar_collection = order.id_vidstar_video;
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !Ui::Exists()) return;
    switch (Engine::GetChannelType()) {
        case ChannelType::Gaming: {
            const bool wantsGames = dynamic_cast<TCollectionGames*>(order.targetObject.Get());
            if (!engine->gamesShelf) return;
            if (wantsGames)
                engine->gamesShelf->StartFirstCameraTransition();
            else
                engine->gamesShelf->StartSecondCameraTransition();
            return;
        }
        case ChannelType::Music:
            return Ui::ShowScreen(EPopup::CollectionMusic);
        case ChannelType::Cocina:
            return Ui::ShowScreen(EPopup::CollectionRecetas);
        case ChannelType::Moda:
            if (!DAO::DAOExcel::Moda_set_owned->fill().empty()) Ui::ShowScreen(EPopup::CollectionModa);
            return;
        default:
            return;
    }
}

void PlayerStateManager::GiveBackInstrument(const Ref<TObject>& thing) {
    auto* instrument = dynamic_cast<TGenericInstrument*>(thing.Get());
    const Ref<Engine> engine = Engine::Get();
    if (!instrument || !engine) return;
    using enum EPlayerStates;
    const bool isPlaying = currentStateEnum == PS_PlayMusic || currentStateEnum == PS_PlayMusicAuto ||
                           currentStateEnum == PS_PlayMusicDuo;
    // A musician leaves the queue later, after putting the instrument down.
    if (!isPlaying) instrument->RemoveFromQueue(*this);
    if (!instrument->assignedPlaySeat) return;
    engine->objectsLoader->ReturnAndSetFreeMusicSeat(*this, instrument->assignedPlaySeat);
    if (!instrument->assignedPlaySeat->isBeingUsed)  // otherwise somebody else has taken the seat
        instrument->assignedPlaySeat = nullptr;
}

// ---------------------------------------------------------------- fashion, sellers, phone

bool PlayerStateManager::ModaSetCreation_IsShopping() const {
    using enum VidstarAction;
    return currentStateEnum == EPlayerStates::PS_ExitHouse && vidstar &&
           (vidstar->nextAction == CreateModaSetOutside || vidstar->action() == CreateModaSetOutside);
}

bool PlayerStateManager::ModaSetCreation_IsThinking() const {
    return currentOrder == OA_CreateModaSetAuto || currentStateEnum == EPlayerStates::PS_CreateModaSetAuto ||
           currentAction == EPlayerActions::PA_CreateModaSet;
}

void PlayerStateManager::ShowLook(const std::shared_ptr<AvatarData>& look) {
    customizer->Customize(look);
    SetUpColliders();
    UpdateRenderers();
}

// Shows the outfit on the Vidstar's body. The clothes that a save keeps stay as they are.
void PlayerStateManager::AnimationEvent_ModaPresentationIn() {
    if (!presentationModaSet || !vidstar || !vidstar->avatar || !customizer) return;
    const auto look = std::make_shared<AvatarData>(vidstar->avatar->GetCopy());
    look->ApplyModaSet(*presentationModaSet);
    ShowLook(look);
}

void PlayerStateManager::RestoreAvatarAfterModaVideo() {
    if (std::exchange(presentationModaSet, nullptr) && vidstar && vidstar->avatar && customizer)
        ShowLook(vidstar->avatar);
}

void PlayerStateManager::SetMobileScreen(int screen) {
    Errands::Get().screenToOpen = PhonePage(screen);
}

static EStoryType CommissionOf(ChannelType channel) {
    switch (channel) {
        case ChannelType::Moda:
            return EStoryType::MakeVideoModa;
        case ChannelType::Music:
            return EStoryType::MakeVideoMusic;
        case ChannelType::Cocina:
            return EStoryType::MakeVideoCocina;
        default:
            return EStoryType::MakeVideoGaming;
    }
}

void PlayerStateManager::SetAsStoryNPC() {
    const EStoryType wanted[] = {CommissionOf(Engine::GetChannelType())};
    StoryFactory& factory = *Engine::Get()->storyFactory;
    const std::vector<const DAO::Story_data*> kinds = factory.GetAllStoriesOfType(wanted);
    if (kinds.empty()) return;
    const DAO::Story_data& kind = *kinds[std::size_t(Extensions::PickRandomIndex(kinds))];
    npcStory = factory.createStory(kind, -1, vidstar.Get(), false);
    if (!npcStory) return;
    if (Loader::Here().paysMore) {
        const auto raise = [](std::int64_t& value, std::int64_t percent) { value += value * percent / 100; };
        raise(npcStory->data->Money, DAO::DAOExcel::Game_balance->moda_event_order_bonus_cash->Value);
        raise(npcStory->data->Experience, DAO::DAOExcel::Game_balance->moda_event_order_bonus_xp->Value);
    }
    isStoryNPC = true;
    ShowAlertSign();  // until the commission is accepted
}
