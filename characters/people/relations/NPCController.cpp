#include "characters/people/relations/NPCController.h"

#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/FriendCall.h"
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Npc_response_action.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/collections/TModaSetShelf.h"
#include "world/objects/collections/TMusicShelf.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;
using DAO::DAOExcel;
using enum EFriendActions;

namespace {

constexpr std::size_t knownInPick = 6, strangersInPick = 3;

bool IsHere(std::int64_t vidstar) {
    return Game::instance && Game::instance->GetPlayerInSceneWithId(vidstar);
}

bool ProposesVideo(ETalkSubject subject) {
    using enum ETalkSubject;
    return subject == Multiplayer || subject == Duet || subject == CocinandoCon || subject == TalkAboutModa;
}

TObject* FindShelfFor(ETalkSubject video) {
    switch (video) {
        case ETalkSubject::Duet:
            return FindThing<TMusicShelf>();
        case ETalkSubject::CocinandoCon:
            return FindThing<TReceiptShelf>();
        case ETalkSubject::TalkAboutModa:
            return FindThing<TModaSetShelf>();
        default:
            return FindThing<TCollectionGames>();
    }
}

// Outlines a computer and moves the camera there, for the lesson about chatting.
void PointAtComputer() {
    const TComputer* computer = FindThing<TComputer>();
    if (!computer || !computer->trStart) return;
    if (OutlineObject* outline = computer->GetObject().FindComponent<OutlineObject>())
        outline->SetTutorialOutline(-1);
    if (CameraMove* camera = World::Get().FindComponent<CameraMove>())
        camera->MoveTowardsNewCenter(computer->trStart->GetPosition(), 75, false, .5f, .7f);
}

void GoDancingWith(const DAO::Friend_data& fd) {
    const Ref<Engine> engine = Engine::Get();
    const EventDAO::Event evening = EventDAO::CreateDisco(engine->current_day);
    if (!evening) return;
    evening->Day = engine->current_day + .01f;
    evening->Friends_ids = Join(fd.Vidstar, "_X_X");
    evening->Payed = 1;
    evening->Save();
    engine->events->AddIncomingEvent(evening);
}

}  // namespace

void NPCController::Init() {
    proactivesALL = DAOExcel::Npc_proactive_actions->FillData();
    actionsAll = DAOExcel::Npc_response_action->FillData();
}

// ---------------------------------------------------------------- what somebody would propose today

void NPCController::DailyUpdate() {
    if (!Engine::Get()->IsManualVideoInProgress()) pendingPack = GetRandomFriendData();
}

void NPCController::HourlyUpdate() {
    if (!pendingPack || !Loader::IsInHouse() || Tutorial::IsRunning() ||
        !Engine::Get()->narrativa->CanAccessEncargos() || IsHere(pendingPack->friendData->Vidstar) ||
        Ui::IsTherePopupOrQueue() || !PlayersBody())
        return;
    if (FriendCall::IsWelcome(*pendingPack)) FriendCall::Ask(*std::exchange(pendingPack, nullptr));
}

std::unique_ptr<NPCActionPack> NPCController::GetRandomFriendData() const {
    FriendData::Friends candidates = FriendData::FindFriends(),
                        strangers = FriendData::FindFriends(EFriendRelation::Unknown);
    candidates.resize(std::min(candidates.size(), knownInPick));
    strangers.resize(std::min(strangers.size(), strangersInPick));
    candidates.insert(candidates.end(), strangers.begin(), strangers.end());
    const DAO::Friend_data* chatsWith = nullptr;
    if (Game::instance && !Game::instance->player.empty())
        for (const auto& order : Game::instance->player.front()->actionQueue)
            if (order->order == EOrderActions::OA_ChatWithFriend && !chatsWith) chatsWith = order->friendData;
    std::erase_if(candidates,
                  [&](const DAO::Friend_data* one) { return one == chatsWith || IsHere(one->Vidstar); });

    Random& chance = Random::Shared();
    for (std::size_t left = candidates.size(); left > 0; --left) {
        std::swap(candidates[chance.Index(left)], candidates[left - 1]);
        DAO::Friend_data& fd = *candidates[left - 1];
        const std::int64_t roll = chance.Range(0, 100);
        const bool isEngaged = fd.Relation == std::int64_t(EFriendRelation::Engaged);
        for (const DAO::Npc_proactive_actions* row : proactivesALL)
            if (row->Relation == NameOf(EFriendRelation(fd.Relation)) && row->Affinity_min <= fd.Affinity &&
                fd.Affinity <= row->Affinity_max && row->Probablility >= roll &&
                !(isEngaged && row->Only_not_engaged) &&
                (row->Npc_action != NameOf(Talk) || FriendCall::HasMuchToTell(fd)))
                return std::make_unique<NPCActionPack>(fd, *row);
    }
    return nullptr;
}

// ---------------------------------------------------------------- what somebody answers

const DAO::Npc_response_action* NPCController::FindAnswer(EFriendActions action) const {
    const auto found = std::ranges::find(actionsAll, NameOf(action), &DAO::Npc_response_action::Name);
    return found == actionsAll.end() ? nullptr : *found;
}

bool NPCController::WillAcceptAction(EFriendActions action, std::int64_t vidstarID) {
    if (vidstarID == -1) return false;
    if (action == AskColaboration || action == StopColaboration || action == Interview) return true;
    DAO::Friend_data* fd = FriendData::GetByVidstar(vidstarID);
    const DAO::Npc_response_action* const found = FindAnswer(action);
    if (!fd || !found) return false;
    const DAO::Npc_response_action& answer = *found;
    const float mood = float(answer.Dispersion_affinity) * Random::Shared().Range(-1.f, 1.f);
    const std::int64_t moves = answer.Inc_affinity_per_day + answer.Inc_affinity_constant;
    if (mood + float(answer.Min_affinity) <= float(fd->Affinity)) {
        const Ref<Engine> engine = Engine::Get();
        engine->vidstar->currentNPCResponse = &answer;
        if (action == Chat &&
            (IsHere(vidstarID) || engine->IsPlayerVideoInProgress() || engine->IsPlayerVideoPostProducing()))
            return false;
        fd->Affinity = std::clamp<std::int64_t>(fd->Affinity + moves, 0, 100);
        fd->Save();
        return true;
    }
    fd->Affinity = std::clamp<std::int64_t>(fd->Affinity - moves, 0, 100);
    FriendData::DecrementRelationLevel(fd, .1f);
    // Only a teammate's level can still be below 0. All others have drifted apart already.
    Collaborators& team = *Engine::Get()->collaborators;
    if (const auto teammate = team.Get(vidstarID); teammate && fd->Level < 0) team.PartWith(*teammate);
    fd->Save();
    return false;
}

// ---------------------------------------------------------------- what the player chose

void NPCController::PerformAction(PlayerStateManager* psm1, PlayerStateManager* psm2, EFriendActions action,
                                  TObject* objeto, DAO::Friend_data* friendData, ETalkSubject talkSubject,
                                  int talkAdequation) {
    const Ref<Engine> engine = Engine::Get();
    if (action == Chat && psm1) {
        psm1->EnqueueAction(OrderQueue(EOrderActions::OA_ChatWithFriend, *psm1, nullptr, friendData));
        Tutorial::CompleteObjective(EObjective::ChatMobil);
        if (Tutorial::IsRunning(PostTutorial::Social)) PointAtComputer();
    } else if (action == FollowFB && friendData) {
        engine->socialNetworkDAO->CreateNewFollower(friendData->Vidstar);
    } else if (action == UnfollowFB && friendData) {
        engine->socialNetworkDAO->UnFollowFB(friendData->Vidstar);
    } else if (action == InviteParty && friendData) {
        GoDancingWith(*friendData);
    } else if (action == StopColaboration && friendData && !psm2) {
        FriendData::BreakRelation(*friendData, EFriendRelation::Hater);
    } else if ((action == AskDate || action == AskSeriousRelation) && friendData && !psm2) {
        FriendData::IncreaseRelation(*friendData, true);  // they have asked, and the player said yes
    } else if (action == Talk && ProposesVideo(talkSubject)) {
        ProposeVideo(*psm1, *psm2, talkSubject);
    } else if (const EOrderActions order = TPlayer::GetOrderForFriendAction(action);
               order != EOrderActions::OA_None && psm1 && !psm1->isFriend) {
        const bool isTalk = action == Talk;
        psm1->EnqueueAction(OrderQueue(order, psm2, objeto, true, isTalk ? talkSubject : ETalkSubject::None,
                                       isTalk ? talkAdequation : 1));
    }
}

// The further somebody is above the player's level, the more often they refuse to make a video together.
void NPCController::ProposeVideo(PlayerStateManager& player, PlayerStateManager& other, ETalkSubject video) {
    const int above =
        other.vidstar && player.vidstar ? other.vidstar->GetLevel() - player.vidstar->GetLevel() : 0;
    if (Random::Shared().Range(0, 100) > std::clamp(7 * above, 0, 100)) {
        Errands::Get().MultiplayerVideoPending = true;
        Errands::Get().MultiplayerVideoVidstarId = other.vidstarID;
        player.EnqueueAction(OrderQueue(EOrderActions::OA_Collection, player, FindShelfFor(video)));
        return;
    }
    Ui::Say({.title = LocaleManager::getLiteral("_no_video_multiplayer_title"),
             .text = LocaleManager::getLiteral("_no_video_multiplayer"),
             .face = other.vidstar.Get()});
    DAO::Friend_data* fd = FriendData::GetByVidstar(other.vidstarID);
    if (!fd) return;
    fd->Affinity = std::max<std::int64_t>(fd->Affinity - 5, 0);
    fd->Level *= .8f;
    fd->Save();
}
