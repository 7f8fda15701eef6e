#include "characters/people/guests/AI_Photocall.h"

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"
#include "simulation/scene/PlayersBody.h"
#include "world/objects/FindThing.h"
#include "world/objects/outside/TPoseFor.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;

COMPONENT_FROM(AI_Photocall, AI_Base, startPosing)

static constexpr vec3 afterTheCarpet{-5.15f, 0, -3};  // where guests stay who begin by posing

static bool Happens(float chance) {
    return Random::Shared().Value() <= chance;
}

void AI_Photocall::Init() {
    AI_Base::Init();
    once = false;
    Wait(1, 15);
}

void AI_Photocall::Wait(float least, float most) {
    timeWait = 0;
    nextTime = Random::Shared().Range(least, most);
}

void AI_Photocall::Update() {
    if (IsGameStill()) return;
    if (!std::exchange(once, true)) {
        startingPosition = GetObject().GetPosition();
        obj = FindThing<TPoseFor>();
        return;
    }
    const EPlayerActions action = manager->currentAction;
    if (action == PA_Goto) return;
    if (std::exchange(startPosing, false) && obj) {
        startingPosition = afterTheCarpet;
        if (action == PA_None) GoPhoto();
        return;
    }
    if (IsIdle() && manager->hasDrink) {
        Order(PS_Drink, PA_RelaxDrink);
        return;
    }
    const bool poses = manager->currentStateEnum == PS_Pose && action == PA_Pose;
    const bool drinks = manager->currentStateEnum == PS_Drink && action == PA_RelaxDrink;
    if (!poses && !drinks && !IsIdle()) return;
    timeWait += Time::Delta();
    if (timeWait < nextTime) return;
    if (poses || CountOthersAt(GetObject().GetPosition()) > 1 || Happens(.6f))
        GoWalk();
    else if (Happens(.6f))
        GoTalkToSomeone();
    else if (IsPoseSpotFree() && Happens(.33f))
        GoPhoto();
    else if (Happens(.1f))
        EasterEggsuperKiss();
}

bool AI_Photocall::IsPoseSpotFree() const {
    const Game::Character player = PlayersBody();
    return obj && obj->countPosing == 0 && !(player && player->IsOrderEnqueued(EOrderActions::OA_Pose));
}

// Counts the other guests close to `spot`. Guests keep apart, because people in a heap can't be clicked.
int AI_Photocall::CountOthersAt(vec3 spot) const {
    constexpr float elbowRoom = .9f;  // metres
    return int(std::ranges::count_if(Game::instance->friends, [&](const Game::Character& one) {
        return one && one != manager && glm::distance(one->GetObject().GetPosition(), spot) < elbowRoom;
    }));
}

void AI_Photocall::GoPhoto() {
    if (!IsPoseSpotFree()) return Wait(10, 20);
    Wait(4, 10);
    Order(PS_Pose, PA_Pose, obj.Get());
}

void AI_Photocall::GoWalk() {
    Wait(-5, 20);
    for (int tries = 0; tries < 6; ++tries) {
        const auto spot = NavMesh::Nearest(Beside(startingPosition, Random::Shared().Range(1.f, 3.f)), 1);
        if (!spot || CountOthersAt(*spot) > 0) continue;
        WalkTo(*spot);
        manager->didUpdateGoToPosition = true;
        return;
    }
}

void AI_Photocall::GoTalkToSomeone() {
    Wait(10, 20);
    if (PlayerStateManager* buddy = GetBuddyDoingNothing()) Approach(*buddy, PS_Talk, PA_Talk_Interaction);
}

void AI_Photocall::EasterEggsuperKiss() {
    Wait(10, 20);
    if (PlayerStateManager* buddy = GetBuddyDoingNothing()) Approach(*buddy, PS_Hug, PA_Hug_Interaction);
}

PlayerStateManager* AI_Photocall::GetBuddyDoingNothing() const {
    PlayerStateManager* nearest = nullptr;
    float shortest = 0;
    for (const Game::Character& one : Game::instance->friends) {
        if (!one || one == manager || one->isSegurata || one->seller) continue;  // these are at work
        if (one->currentStateEnum != PS_Idle && one->currentStateEnum != PS_Drink) continue;
        const float way = glm::distance(one->GetObject().GetPosition(), GetObject().GetPosition());
        if (nearest && way >= shortest) continue;
        nearest = one.Get();
        shortest = way;
    }
    return nearest;
}
