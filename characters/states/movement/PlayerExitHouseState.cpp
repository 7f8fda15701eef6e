#include "characters/states/movement/PlayerExitHouseState.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/machine/TurningFeet.h"
#include "characters/machine/WaitingOrders.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/guests/HouseParty.h"
#include "data/tables/Jobs_data.h"
#include "platform/animation/Animator.h"
#include "platform/resources/Resources.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Door.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

STATE(PlayerExitHouseState, PS_ExitHouse)

namespace {

constexpr float full = 99.99f;        // hunger
constexpr float longestOpening = 20;  // seconds; after that, the star eats anyway
constexpr std::string_view eats = "anim_nevera_eat_idle";

// School and exams may end with a little story.
void TellWhatHappenedOutside(Engine& engine, const OrderQueue& order) {
    using enum MiniHistorias::KeyPoint;
    if (order.order == EOrderActions::OA_GoExam) engine.miniHistorias->CheckKeyPoint(AfterExamen);
    if (!order.jobData || !order.jobData->work) return;
    if (order.jobData->work->Money <= 0) engine.miniHistorias->CheckKeyPoint(AfterEstudiar);
}

// Gives the behaviour of a teammate to a visitor who was hired during the visit.
void BecomeTeammate(PlayerStateManager& visitor) {
    if (visitor.currentAI) visitor.currentAI->Destroy();
    auto& mind = visitor.GetObject().AddComponent<AI_Colaborator>();
    visitor.currentAI = &mind;
    mind.colaborator = visitor.vidstar.Get();
    mind.Init();
    visitor.vidstar->nextAction = VidstarAction::Resting;
}

}  // namespace

void PlayerExitHouseState::OnEnterState() {
    BaseWalkingState::OnEnterState();
    eating = hasArrived_ = false;
    current_ = timeWait_ = 0;
    const Ref<Game>& game = Game::instance;
    door_ = FindThing<TDoor>();
    freezer_ = WantsToEat() ? FindThing<TFreezer>() : nullptr;
    if (game->door && !freezer_) game->door->OpenDoor();
    HouseRules::EndTutorialOutline(door_.Get());
    if (door_) return SendWalk();
    manager.EndAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
}

bool PlayerExitHouseState::WantsToEat() const {
    return manager.currentOrder == EOrderActions::OA_Eat;
}

void PlayerExitHouseState::OnUpdate() {
    if (eating) return Eat();
    if (hasArrived_ && WantsToEat() && manager.currentAction == EPlayerActions::PA_ExitHouse)
        return ReachFreezer();
    NavAgent* const agent = SwitchAgentOn();
    if (!agent) return;
    if (manager.currentAction != EPlayerActions::PA_ExitHouse)
        return manager.ChangeState(freezer_ ? EPlayerStates::PS_Idle
                                            : EPlayerStates::PS_EnterHouse);  // the order was cancelled
    constexpr float there = .075f;
    const SceneObject* goal = freezer_ ? freezer_->trStart.Get() : door_->trEndPosition.Get();
    agent->turnsObject = false;
    const bool hasWay = goal && agent->SetDestination(goal->GetPosition());
    if (!goal || IsStuck() || (hasWay && agent->GetRemainingDistance() <= there)) return Arrive();
    FaceTheWay(5);
    UpdateSpeed();
    if (!ShowsWalk()) agent->speed = 0;
    ShowPace(4);
}

// ---------------------------------------------------------------- at the door

void PlayerExitHouseState::Arrive() {
    const Ref<Engine> engine = Engine::Get();
    UnexpectedIntruders& visits = *engine->unexpectedIntruders;
    const int visitor = visits.currentIntruder;
    if (manager.isFriend && visitor == (manager.isMom ? UnexpectedIntruders::Mom : manager.vidstarID)) {
        visits.isThereIntruder = false;
        visits.currentIntruder = UnexpectedIntruders::Nobody;
    }
    if (manager.isMom) visits.ResetMom();
    if (manager.isTechnician) visits.ResetTechnician();

    if (manager.IsMainPlayer() && manager.currentOrder == EOrderActions::OA_Move) return Move();
    if (manager.IsMainPlayer() && WantsToEat()) {
        hasArrived_ = true;
        if (manager.chrMoveto) manager.chrMoveto->Disable();
        return;
    }
    if (manager.IsMainPlayer() || Game::instance->IsInPlayers(manager.vidstarID)) return LeaveForWork();
    GoHome();
}

void PlayerExitHouseState::Move() {
    const Ref<Game>& game = Game::instance;
    if (game->IsPartyOn()) HouseParty::End();  // the guests stay behind
    WaitingOrders::LayAside(manager);
    game->loading = true;
    Game::currentEngine = game->GetEngine();
    Loader::LoadRoom();
}

void PlayerExitHouseState::LeaveForWork() {
    const Ref<PlayerStateManager> self = manager;
    if (manager.isCollaborator && !dynamic_cast<AI_Colaborator*>(manager.currentAI.Get()))
        BecomeTeammate(manager);
    if (manager.vidstar) Game::instance->OnPlayerExitDoor(*manager.vidstar);
    const bool isCalledOff = self && self->IsMainPlayer() && self->currentOrder == EOrderActions::OA_None;
    // If the order was cancelled, the star stays visible and turns back at the door.
    if (self && !isCalledOff) self->GetObject().SetActive(false);
}

void PlayerExitHouseState::GoHome() {
    const Ref<Game>& game = Game::instance;
    std::erase_if(game->friends, [this](const Ref<PlayerStateManager>& one) { return one == &manager; });
    if (game->momReference == &manager) game->momReference = nullptr;
    const Ref<Story>& offer = manager.npcStory;
    if (offer && offer->data && !offer->active) offer->CancelStory();  // the player hasn't accepted it
    // Stop updating this person until the object is destroyed.
    manager.pause = true;
    manager.GetObject().Destroy();
}

// ---------------------------------------------------------------- in the kitchen

void PlayerExitHouseState::ReachFreezer() {
    const SceneObject* spot = freezer_ ? freezer_->trStart.Get() : nullptr;
    if (spot) PullTo(*spot, 5, 10);
    manager.currentObject = freezer_.Get();
    const Animator& body = *manager.root_animator_player();
    if (body.IsIn(eats) && !body.IsInTransition()) {
        eating = true;
    } else if (IsBodyAtRest("idle")) {
        manager.AnimatorSetBool("freezerBig", true);
        // The star's own last drink or snack may have left these set. They would delay or end Mom's meal.
        manager.AnimatorSetBool("freezerDrink", false);
        manager.AnimatorResetTrigger("freezer_out");
        manager.AnimatorSetTrigger("freezer_in");
    } else if (IsBodyAtRest("walk")) {
        manager.AnimatorSetTrigger("idle");
    }
    timeWait_ += UnhurriedSeconds(manager);
    eating = eating || timeWait_ > longestOpening;
}

void PlayerExitHouseState::Eat() {
    const float bite = hungerPerSecond * UnhurriedSeconds(manager);
    VidstarController* eater = manager.vidstar.Get();
    if (eater && current_ < 100) eater->Eat(bite);
    current_ = std::min(current_ + bite, 100.f);
    const bool isOver = manager.currentAction != EPlayerActions::PA_ExitHouse;
    if (!isOver && current_ < 100 && eater && eater->hunger() < full) return;
    if (!IsBodyAtRest("idle")) {
        if (IsBodyAtRest("freezer_eat")) manager.AnimatorSetTrigger("freezer_out");
        return;
    }
    eating = false;
    manager.EndAction(EPlayerActions::PA_ExitHouse);
    if (!freezer_) return Engine::Get()->OnJobFinished(0);
    // The star ate inside, so complete the tutorial's step of coming back in.
    Tutorial::CompleteObjective(EObjective::ComePuerta2);
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerExitHouseState::OnExitState() {
    eating = false;
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    Tutorial::CompleteObjective(EObjective::Estudiar);
    if (manager.currentOrderQueue) TellWhatHappenedOutside(*engine, *manager.currentOrderQueue);
    engine->SelectVidstar(engine->vidstarSelected());
}
