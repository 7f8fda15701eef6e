#include "characters/states/movement/PlayerWalkingState.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/ElbowRoom.h"
#include "characters/machine/OrderSpot.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/machine/TurningFeet.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Tutorial.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/RollingChair.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/outside/TPoseFor.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;

STATE(PlayerWalkingState, PS_Walk)

namespace {

constexpr float spread = .2f;              // metres around the spot of a photocall
constexpr float walkMustBegin = 3;         // seconds; then the trigger is set again
constexpr float nearEnoughToTalk = .025f;  // metres
constexpr float floorNearPartner = 1;      // metres
constexpr float sameFloor = 1;             // metres of height
constexpr float facesTheWay = .96f;        // dot product of two turns
constexpr float settingOff = .45f;         // seconds until the pace is full
constexpr float firstPace = .2f;           // at the first step, as a part of the full pace
constexpr float door = 1.2f;               // metres; from here on, PS_ExitHouse leads the way
constexpr float here = .01f;
constexpr float guarded = 1.5f;       // metres; others wait so far from a photocall in use
constexpr float leftToUser = 1.4f;    // metres; others wait so far from a fridge, desk or instrument in use
constexpr float asGoodAsThere = .7f;  // metres; close enough if somebody stands on the spot

float AlongFloor(vec3 a, vec3 b) {
    return glm::length(vec2(a.x - b.x, a.z - b.z));
}

// True while somebody who is done at the computer still gets up from its chair.
bool IsBeingLeft(const TComputer& computer) {
    using enum EPlayerStates;
    using enum EPlayerActions;
    return IsAnybodyHere([&](const PlayerStateManager& one) {
        const EPlayerStates state = one.currentStateEnum;
        const EPlayerActions action = one.currentAction;
        const bool sits =
            state == PS_ComputerUse || state == PS_ComputerUseAuto || state == PS_ComputerPlayAuto;
        const bool stays = action == PA_UseComputer || action == PA_ResponseComents ||
                           action == PA_ComputerUseAuto || action == PA_ComputerPlayAuto;
        return one.currentObject == &computer && sits && !stays;
    });
}

// True while somebody who is done playing still brings the instrument back.
bool IsBeingLeft(TGenericInstrument& instrument) {
    const Game::Character user = instrument.NextUser();
    return user && user->currentStateEnum == EPlayerStates::PS_PlayMusic &&
           user->currentAction != EPlayerActions::PA_PlayMusic;
}

}  // namespace

void PlayerWalkingState::OnEnterState() {
    BaseWalkingState::OnEnterState();
    withoutWalking_ = 0;
    isTurning_ = true;
    taken_ = nullptr;
    partner_.reset();
    side_.reset();
    Random& chance = Random::Looks();
    offset_ = vec3(chance.Range(-1.f, 1.f), 0, chance.Range(-1.f, 1.f)) * (spread / std::sqrt(2.f));
    SetWalkAnimation();
}

void PlayerWalkingState::OnExitState() {
    if (manager.chrMoveto && manager.chrMoveto->agent) manager.chrMoveto->agent->avoidsOthers = true;
    if (manager.vidstar) manager.vidstar->setAction(VidstarAction::Idle);
}

void PlayerWalkingState::SetWalkAnimation() {
    SendWalk();
    if (manager.IsMainPlayer()) Tutorial::CompleteObjective(EObjective::MuevePersonaje);
}

void PlayerWalkingState::OnUpdate() {
    NavAgent* const agent = SwitchAgentOn();
    if (!agent) return;
    if (manager.currentAction == EPlayerActions::PA_None) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (std::exchange(manager.didUpdateGoToPosition, false)) isTurning_ = true;
    if (WaitsForTurn() || !HasBegunToWalk()) {
        agent->speed = 0;
        return;
    }
    if (FindGoal() == Step::Done || HasGivenUp()) return;
    manager.gotoPosition = goal_;
    if (!agent->SetDestination(goal_)) return;  // tried again until HasGivenUp
    agent->turnsObject = false;
    if (isTurning_)
        TurnToTheWay(*agent);
    else
        Walk(*agent);
}

// The person moves only when the walking animation has begun, so that the feet don't slide.
bool PlayerWalkingState::HasBegunToWalk() {
    const Animator& body = *manager.root_animator_player();
    if (body.GetState().IsTagged("walk")) return true;
    withoutWalking_ += Time::Delta();
    if (withoutWalking_ < walkMustBegin) return false;
    withoutWalking_ = 0;
    if (!body.IsIn("anim_stand_idle")) manager.AnimatorSetTrigger("idle");
    SetWalkAnimation();
    return false;
}

bool PlayerWalkingState::IsTaken(TActionObject& thing) const {
    if (const auto* const photocall = dynamic_cast<const TPoseFor*>(&thing))
        return photocall->countPosing > 0;
    if (const auto* const computer = dynamic_cast<const TComputer*>(&thing)) return IsBeingLeft(*computer);
    if (auto* const instrument = dynamic_cast<TGenericInstrument*>(&thing)) return IsBeingLeft(*instrument);
    if (thing.isBeingUsed) return true;
    const Game::Character other = Game::instance->PlayerIsWillBeUsing(&thing, &manager);
    const vec3 spot = thing.trStart->GetPosition();
    return other && other->currentAction == manager.currentAction &&
           glm::distance(other->GetObject().GetPosition(), spot) < glm::distance(GetPosition(), spot);
}

bool PlayerWalkingState::WaitsForTurn() {
    if (!taken_) return false;
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    if (IsTaken(*taken_) && order && order->targetObject == taken_) return true;
    taken_ = nullptr;
    SetWalkAnimation();
    return false;
}

// ---------------------------------------------------------------- where to

float PlayerWalkingState::GetTalkingDistance() const {
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    const bool isTrade =
        manager.currentAction == EPlayerActions::PA_Talk_Interaction &&
        (manager.talkSubject == ETalkSubject::BlackMarket ||
         (order && order->targetPlayer && order->targetPlayer->talkSubject == ETalkSubject::BlackMarket));
    return isTrade ? PlayerStateManager::DISTANCE_BLACKMARKET : PlayerStateManager::DISTANCE_TALK;
}

PlayerWalkingState::Step PlayerWalkingState::FindGoal() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    partner_.reset();
    if (!order) {  // sent to a point without an order
        goal_ = manager.gotoPosition;
        return Step::Go;
    }
    if (manager.currentAction == EPlayerActions::PA_StandThink) return CompleteWalk(), Step::Done;
    if (IsInteraction(manager.currentAction)) return ApproachPartner();
    if (order->wantedState == EPlayerStates::PS_Pose && ApproachPhotocall() == Step::Done) return Step::Done;
    if (order->wantedState == EPlayerStates::PS_UseFreezer && ApproachFridge() == Step::Done)
        return Step::Done;
    if (auto* const computer = dynamic_cast<TComputer*>(order->targetObject.Get());
        computer && ApproachDesk(*computer) == Step::Done)
        return Step::Done;
    if (auto* const instrument = dynamic_cast<TGenericInstrument*>(order->targetObject.Get());
        instrument && AlongFloor(GetPosition(), instrument->FindRest()) <= leftToUser &&
        IsBeingLeft(*instrument))
        return WaitFor(*instrument);
    const std::optional<vec3> spot = FindSpot(manager, *order);
    if (!spot) return CompleteWalk(), Step::Done;
    goal_ = *spot;
    if (order->wantedState == EPlayerStates::PS_Pose) goal_ += offset_;
    return Step::Go;
}

PlayerWalkingState::Step PlayerWalkingState::ApproachPartner() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    const Ref<PlayerStateManager> partner = order->targetPlayer;
    if (!partner || partner->currentAction == EPlayerActions::PA_ExitHouse) {
        GiveUp();
        return Step::Done;
    }
    vec3 at = partner->GetObject().GetPosition();
    const vec3 own = GetPosition();
    if (std::abs(at.y - own.y) < sameFloor) at.y = own.y;
    if (manager.seller) {  // sellers wait behind their counter
        if (manager.currentAction == EPlayerActions::PA_Talk_Interaction) return CompleteWalk(), Step::Done;
        partner->CancelCurrentAction();
        GiveUp();
        return Step::Done;
    }
    if (const std::optional<vec3> place = FindWayRound(*partner, at)) {
        goal_ = *place;
        return Step::Go;
    }
    if (glm::distance(own, at) <= GetTalkingDistance() + nearEnoughToTalk) return CompleteWalk(), Step::Done;
    if (const std::optional<vec3> floor = NavMesh::Nearest(at, floorNearPartner)) {
        goal_ = *floor;
        partner_ = at;
    }
    return Step::Go;
}

// Finds another place beside the partner if the nearest one is taken.
std::optional<vec3> PlayerWalkingState::FindWayRound(const PlayerStateManager& partner, vec3 at) {
    const auto isFree = [&](vec3 place) {
        return HasElbowRoomBeside(partner, manager, place) && !RollingChair::WillBeAt(place);
    };
    const auto findFree = [&](vec3 side) {
        const auto floor = NavMesh::Nearest(at + side, .1f);
        return floor && isFree(*floor) ? floor : std::nullopt;
    };
    if (side_)
        if (const auto place = findFree(*side_)) return place;
    side_.reset();
    const vec3 straight = glm::normalize((GetPosition() - at) * vec3(1, 0, 1)) * GetTalkingDistance();
    if (partner.seller || isFree(at + straight)) return {};
    for (const float degrees : {40.f, -40.f, 80.f, -80.f, 120.f, -120.f}) {
        const vec3 side = TurnFromDegrees({0, degrees, 0}) * straight;
        if (const auto place = findFree(side)) {
            side_ = side;
            return place;
        }
    }
    return {};
}

// ---------------------------------------------------------------- getting there

void PlayerWalkingState::TurnToTheWay(NavAgent& agent) {
    agent.speed = walked_ = 0;
    const vec3 way = GetWay(agent);
    if (glm::dot(way, way) < 1e-10f) {
        isTurning_ = false;
        return;
    }
    const quat wanted = TurnTowards(way);
    TurnTo(wanted, 4);
    isTurning_ = std::abs(glm::dot(TurnTowards(manager.GetObject().GetForward()), wanted)) <= facesTheWay;
    ShowPace(8);
}

void PlayerWalkingState::Walk(NavAgent& agent) {
    UpdateSpeed();
    walked_ += BodySeconds(manager);
    agent.speed *= std::min(firstPace + (1 - firstPace) * walked_ / settingOff, 1.f);
    FaceTheWay(5);
    const float talking = GetTalkingDistance();
    if (partner_ && !manager.isMom && !manager.isTechnician && !manager.isArrow &&
        glm::distance(GetPosition(), *partner_) <= talking)
        return CompleteWalk();
    const float left = agent.GetRemainingDistance();
    const bool leaves =
        manager.currentOrderQueue && manager.currentOrderQueue->wantedState == EPlayerStates::PS_ExitHouse;
    if (agent.HasArrived() || left <= here || (leaves && left <= door)) return CompleteWalk();
    ShowPace(8);
}

void PlayerWalkingState::CompleteWalk() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    const EPlayerStates wanted = order ? order->wantedState : EPlayerStates::PS_Idle;
    if (wanted == EPlayerStates::PS_EnterHouse || wanted == EPlayerStates::PS_ExitHouse)
        return manager.ChangeState(wanted);  // these states go on with the walk
    manager.AnimatorSetTrigger("idle");
    manager.ChangeState(wanted);
    manager.EndAction(EPlayerActions::PA_Goto);
}

bool PlayerWalkingState::HasGivenUp() {
    if (!IsStuck()) return false;
    if (AlongFloor(GetPosition(), goal_) <= asGoodAsThere) {
        // The order is for this place now, because a dancer would set off for the taken spot again and again.
        const PlayerStateManager::Order& order = manager.currentOrderQueue;
        if (order && order->targetPosition == goal_) order->targetPosition = GetPosition();
        CompleteWalk();
    } else {
        LogInfo(manager.Path(), " finds no way and gives up");
        GiveUp();
    }
    return true;
}

void PlayerWalkingState::GiveUp() {
    manager.CancelCurrentAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
}

PlayerWalkingState::Step PlayerWalkingState::ApproachPhotocall() {
    auto* spot = dynamic_cast<TPoseFor*>(manager.currentOrderQueue->targetObject.Get());
    if (!spot || !spot->trStart || spot->countPosing == 0) return Step::Go;
    const bool isNear = glm::distance(GetPosition(), spot->trStart->GetPosition()) <= guarded;
    if (manager.isFriend) {
        GiveUp();
        return Step::Done;
    }
    if (!isNear) return Step::Go;
    spot->MakeSecurityTellWait();
    return WaitFor(*spot);
}

PlayerWalkingState::Step PlayerWalkingState::ApproachFridge() {
    auto* const fridge = dynamic_cast<TActionObject*>(manager.currentOrderQueue->targetObject.Get());
    if (!fridge || !fridge->trStart) return Step::Go;
    const vec3 spot = fridge->trStart->GetPosition();
    if (AlongFloor(GetPosition(), spot) > leftToUser) return Step::Go;
    if (IsTaken(*fridge)) return WaitFor(*fridge);
    if (manager.IsMainPlayer() || HasElbowRoom(manager, spot)) return Step::Go;
    GiveUp();  // the person who stands there may do so for long
    return Step::Done;
}

// Whoever plays at the computer is asked to get up while the player's Vidstar is still on the way there.
PlayerWalkingState::Step PlayerWalkingState::ApproachDesk(TComputer& computer) {
    const Game::Character user = computer.NextUser();
    if (manager.IsMainPlayer() && manager.currentAction == EPlayerActions::PA_UseComputer && user &&
        user != &manager && !IsAuto(user->currentStateEnum))
        user->CancelCurrentAction();
    const bool isNear =
        computer.trStart && AlongFloor(GetPosition(), computer.trStart->GetPosition()) <= leftToUser;
    return isNear && IsBeingLeft(computer) ? WaitFor(computer) : Step::Go;
}

PlayerWalkingState::Step PlayerWalkingState::WaitFor(TActionObject& taken) {
    manager.AnimatorSetTrigger("idle");
    taken_ = taken;
    return Step::Done;
}
