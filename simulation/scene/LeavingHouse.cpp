// The ways out of the house: to work, to an event, or into the next house.
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/WaitingOrders.h"
#include "characters/people/visitors/AI_IntruderPlay.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Player_dataQueries.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TDoor.h"
#include "world/places/Cinema.h"
#include "world/places/Concierto.h"

namespace {

using EType = EventDAO::EType;

// The name of a saved number: the id of the last event that the player left the house for.
constexpr std::string_view countedKey = "counted_outing";

void PrepareStage(EType type, DAO::Event& event) {
    if (EventDAO::IsConcert(type)) Concierto::SetConcertData(event, int(type));
    if (EventDAO::IsRestaurant(type)) DesafioCocina::SetDesafioData(DesafioDAO::GetDesafioData(event));
    if (EventDAO::IsCatwalk(type)) ModaMinigameController::SetCatwalkData(event);
}

// Begins what the Vidstar does outside, such as a job, while the scene stays open.
void GoOutOfSight(VidstarController& vidstar) {
    const VidstarAction action = vidstar.nextAction;
    switch (action) {
        case VidstarAction::Resting:
        case VidstarAction::CreateModaSetOutside:
            vidstar.JumpState(action);
            break;
        case VidstarAction::DoingJob:
        case VidstarAction::Exam:
        case VidstarAction::VideoOutside:
            vidstar.JumpState(action);
            SoundManager::playSound("tiempo_rapido");
            Ui::CloseMenus();
            if (const auto engine = Engine::Get(); engine->speed_factor <= 0) engine->SetSpeedFactor(1);
            break;
        default:  // cancel, because nothing would bring the player back
            if (const Game::Character body = PlayersBody(); body && body->vidstar == &vidstar)
                body->CancelCurrentAction();
            break;
    }
}

}  // namespace

void Game::OnPlayerExitDoor(VidstarController& vidstar) {
    const Character me = player.front();
    const DAO::Link<DAO::Event> event = engine->eventController->GetEvent();
    if (&vidstar != engine->vidstar.get() || !me->currentOrderQueue ||
        me->currentOrderQueue->exitDoorAction != VidstarAction::EventParty || !event)
        return GoOutOfSight(vidstar);

    const auto type = EType(EventDAO::GetEventData(event->Id_event)->Type);
    const EventKind& kind = EventKind::Of(type);
    bool isOn = !kind.scene.empty();
    if (type == EType::Boda) {  // only if the partner is still engaged to the player
        const auto& guests = engine->vidstar->currentFriendsParty;
        const auto partner = guests.empty() ? nullptr : FriendData::GetByVidstar(guests.front()->Vidstar);
        isOn = partner && EFriendRelation(partner->Relation) == EFriendRelation::Engaged;
    }
    if (!isOn) {
        me->CancelCurrentAction(-1);
        return;
    }

    if (kind.Has(EventKind::BeginsIdle)) vidstar.setAction(VidstarAction::Idle);
    PrepareStage(type, *event);
    const bool isOwnConcert = EventDAO::IsConcert(type) && EventDAO::IsPlayersShow(*event);
    // An event that was left halfway begins again, but missions count it only once.
    const bool isCounted = DAO::SavedNumber(countedKey) == event->Id;
    DAO::SaveNumber(countedKey, event->Id);
    if (!kind.mission.empty() && !isOwnConcert && !isCounted)
        engine->missions->SetProgressByObjective(kind.mission, 1);
    if (kind.achievement != LogroID::NONE) Logros::Unlock(kind.achievement);
    if (!isCounted) engine->lifeObjectives->CheckObjective("_mission_personality_party");
    CleanSceneBeforeLeavingHouse(vidstar);
    currentEngine = engine;
    loading = true;
    Loader::LoadScene(type == EType::Cine && Cinema::WasLeft(*event) ? "cinema" : kind.scene);
}

void Game::CleanSceneBeforeLeavingHouse(VidstarController& vidstar) {
    const std::int64_t me = engine->vidstar->GetID();
    const bool isMe = vidstar.GetID() == me;
    Ui::EndCommentsBoxes(isMe ? 0 : me);
    if (!isMe) return;
    WaitingOrders::LayAside(*player.front());
    const auto comesAlong = [this](const PlayerStateManager& guest) {
        return std::ranges::any_of(engine->vidstar->currentFriendsParty, [&](const DAO::Friend_data* row) {
            return row->Vidstar == guest.vidstarID;
        });
    };
    for (const Character& guest : friends)
        if (guest && guest->vidstar && guest->GetObject().GetComponent<AI_IntruderPlay>() &&
            !comesAlong(*guest))
            Visits::TellGone(*guest->vidstar, "guest_went_home");
    engine->SaveVideos();
    if (engine->speed_factor != 1) engine->SetSpeedFactor(1);
}

void Game::ChangeHouse(int forceHouseNumber) {
    constexpr int lastHouse = 5;
    ExamDAO::LeaveSchool();
    engine->missions->CheckHouseChange();
    engine->current_house =
        std::min(forceHouseNumber < 1 ? engine->current_house + 1 : forceHouseNumber, lastHouse);
    Loader::BeginMove(engine->current_house);
    if (engine->current_house == 1) AutoSave();
    engine->narrativa->UpdateObjetivos(true);  // true: the goal to save up for the move is reached
    engine->narrativa->OnChangeHouseEvent(engine->current_house);
    if (const Character me = player.empty() ? nullptr : player.front()) {
        me->MakeRoom({EOrderActions::OA_CreateVideo, EOrderActions::OA_WaitVideo});
        me->EnqueueAction(OrderQueue(EOrderActions::OA_Move, me, FindThing<TDoor>()));
    }
}
