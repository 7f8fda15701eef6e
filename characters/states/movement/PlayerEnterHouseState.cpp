#include "characters/states/movement/PlayerEnterHouseState.h"

#include <glm/geometric.hpp>
#include <optional>
#include <span>
#include <utility>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Door.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

STATE(PlayerEnterHouseState, PS_EnterHouse)

namespace {

constexpr float atTheDoor = 1, there = .1f;
// Places for people who come in, best first, as metres into the room and metres aside. Visitors and teammates
// first try the places beside the mat. The player's Vidstar goes further into the room.
constexpr vec2 besideTheMat[] = {{.4f, -.7f},  {.4f, .7f},   {1.8f, 0},  {1.8f, .8f},
                                 {1.8f, -.8f}, {1.2f, -.9f}, {1.2f, .9f}};
constexpr vec2 intoTheRoom[] = {{1.2f, 0},   {1.8f, 0},    {1.2f, .7f}, {1.2f, -.7f},
                                {1.8f, .7f}, {1.8f, -.7f}, {2.4f, 0}};
constexpr vec3 outOfSight{0, -100, 0};

}  // namespace

void PlayerEnterHouseState::OnEnterState() {
    BaseWalkingState::OnEnterState();
    isIn_ = false;
    door_ = FindThing<TDoor>();
    manager.AnimatorResetTrigger("idle");
    manager.AnimatorResetTrigger("walk");
    SendWalk();
    LetOthersGoFirst();
}

// If the doorstep isn't free, everybody but the player's Vidstar first waits out of sight for a while.
void PlayerEnterHouseState::LetOthersGoFirst() {
    isOutOfSight_ = false;
    NavAgent* const agent = manager.chrMoveto ? manager.chrMoveto->GetAgent() : nullptr;
    if (manager.IsMainPlayer() || !agent || !door_ || !door_->trEndPosition) return;
    const vec3 doorstep = door_->trEndPosition->GetPosition();
    if (glm::distance(GetPosition(), doorstep) > there || CanAppearAt(manager, doorstep)) return;
    isOutOfSight_ = true;
    agent->ForgetPath();
    agent->SetEnabled(false);
    manager.GetObject().SetPosition(outOfSight);
    BaseWalkingState::OnEnterState();
}

void PlayerEnterHouseState::Appear() {
    if (!std::exchange(isOutOfSight_, false)) return;
    GameHelper::PutAt(manager, *door_->trEndPosition);
    BaseWalkingState::OnEnterState();
}

// True if `place` is so close to the wardrobe that a person there would stand in its doors when they open.
static bool IsBeforeWardrobe(vec3 place) {
    constexpr float roomForDoors = 1;  // metres
    return FindThing<TClothCloset>([&](const TClothCloset& one) {
        return one.trStart && glm::distance(one.trStart->GetPosition(), place) < roomForDoors;
    });
}

vec3 PlayerEnterHouseState::FindPlaceInside() const {
    const vec3 mat = door_->trStart->GetPosition();
    const Ref<Engine> engine = Engine::Get();
    const Ref<SceneObject>& outside = door_->trEndPosition;
    if (!outside || !engine || !engine->vidstar) return mat;
    vec3 inwards = mat - outside->GetPosition();
    inwards.y = 0;
    if (glm::length(inwards) < .01f) return mat;
    inwards = glm::normalize(inwards);
    const vec3 aside(inwards.z, 0, -inwards.x);
    const bool isStar = engine->vidstar->GetID() == manager.vidstarID;
    const auto places = isStar ? std::span<const vec2>(intoTheRoom) : besideTheMat;

    // Prefer a place where this person and the others don't hide each other from the camera.
    std::optional<vec3> hidden;
    for (const vec2 steps : places) {
        const auto place = NavMesh::Nearest(mat + inwards * steps.x + aside * steps.y, .2f);
        if (!place || !HasElbowRoom(manager, *place) || IsBeforeWardrobe(*place)) continue;
        if (IsInFullView(manager, *place)) return *place;
        if (!hidden) hidden = place;
    }
    return hidden.value_or(mat);
}

void PlayerEnterHouseState::OnUpdate() {
    if (isOutOfSight_) {
        if (CanAppearAt(manager, door_->trEndPosition->GetPosition()) || IsStuck()) Appear();
        return;
    }
    NavAgent* const agent = SwitchAgentOn();
    if (!agent) return;
    if (!door_ || !door_->trStart) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("freezer_eat")) manager.AnimatorSetTrigger("freezer_out");
    if (!ShowsWalk()) {
        agent->speed = 0;
        return SendWalk();
    }
    if (IsStuck()) {  // somebody stands in the doorway: squeeze past them
        if (std::exchange(agent->avoidsOthers, false)) return BaseWalkingState::OnEnterState();
        agent->Warp(FindPlaceInside());
        return manager.ChangeState(EPlayerStates::PS_Idle);
    }
    const Ref<SceneObject>& mat = door_->trStartOuter ? door_->trStartOuter : door_->trStart;
    agent->SetDestination(isIn_ ? placeInside_ : mat->GetPosition());
    agent->turnsObject = false;
    if (!isIn_ && agent->GetRemainingDistance() <= atTheDoor) {
        isIn_ = true;
        placeInside_ = FindPlaceInside();
        if (Game::instance->door) Game::instance->door->OpenDoor();
    } else if (isIn_ && agent->GetRemainingDistance() <= there) {
        return manager.ChangeState(EPlayerStates::PS_Idle);
    }
    FaceTheWay(5);
    UpdateSpeed();
    ShowPace(4);
}

void PlayerEnterHouseState::OnExitState() {
    Appear();
    if (manager.chrMoveto) manager.chrMoveto->MakeAgent();
    if (manager.chrMoveto && manager.chrMoveto->agent) manager.chrMoveto->agent->avoidsOthers = true;
    manager.EndAction(EPlayerActions::PA_ExitHouse);  // the teammate went out with this, and is back
    manager.AnimatorResetTrigger("walk");
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    if (manager.IsMainPlayer()) {
        Tutorial::CompleteObjective(EObjective::Estudiar2);
        Tutorial::CompleteObjective(EObjective::ComePuerta2);
    }
    engine->storyFactory->CheckStories(Story::StoryEvent::EnterHouse, &manager, false);
    engine->storyFactory->CheckCreateStories(Story::StoryEvent::VideoPublish);
    engine->SelectVidstar(engine->vidstarSelected());
}
