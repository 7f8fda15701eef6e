#include "characters/people/behaviours/AI_Base.h"

#include <glm/geometric.hpp>
#include <glm/gtc/constants.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/PlayersBody.h"
#include "world/objects/FindThing.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

COMPONENT(AI_Base)

static constexpr float onTheSpot = .3f;  // metres

void AI_Base::Init() {
    manager = GetObject().GetComponent<PlayerStateManager>();
    floor = FindThing<TFloor>();
}

static Ref<SceneObject> DanceFloor() {
    return Game::instance->actionPositions ? Game::instance->actionPositions->trDanceFloor : nullptr;
}

// Taken by who stands there, or is on the way.
std::optional<vec3> AI_Base::FindFreeSpot() const {
    if (!DanceFloor()) return {};
    const Game& game = *Game::instance;
    std::vector<vec3> free;
    for (const auto& object : DanceFloor()->GetChildren()) {
        const vec3 spot = object->GetPosition();
        const auto takes = [&](const Ref<PlayerStateManager>& one) {
            if (!one || one == manager || one == GetPlayer() || !one->GetObject().IsActive()) return false;
            const bool isOnTheWay = one->currentAction != EPlayerActions::PA_None && one->currentOrderQueue &&
                                    one->currentOrderQueue->targetPosition == spot;
            return isOnTheWay || glm::distance(one->GetObject().GetPosition(), spot) < onTheSpot;
        };
        if (std::ranges::none_of(game.friends, takes) && std::ranges::none_of(game.player, takes))
            free.push_back(spot);
    }
    if (free.empty()) return {};
    return free[Random::Shared().Index(free.size())];
}

void AI_Base::ForceWalk() {
    if (!DanceFloor()) return;
    WalkTo(FindFreeSpot().value_or(GetObject().GetPosition()));
    forceMove = false;
}

OrderQueue& AI_Base::Order(EPlayerStates wantedState, EPlayerActions action, TObject* thing, vec3 position) {
    const auto order =
        std::make_shared<OrderQueue>(EOrderActions::OA_None, manager, Ref<TObject>(thing), position);
    order->wantedState = wantedState;
    manager->currentOrderQueue = order;
    manager->currentAction = action;
    return *order;
}

void AI_Base::Approach(PlayerStateManager& other, EPlayerStates wantedState, EPlayerActions action) {
    OrderQueue& order = Order(wantedState, action, other.GetObject().FindComponent<TPlayer>());
    manager->targetPlayer = order.targetPlayer = other;
    manager->playerIsActive = order.playerIsActive = true;
    manager->talkSubject = ETalkSubject::None;
    manager->talkAdequation = order.talkAdequation = 1;
}

void AI_Base::WalkTo(vec3 position) {
    Order(EPlayerStates::PS_Idle, EPlayerActions::PA_Goto, floor.Get(), position);
}

void AI_Base::Leave() {
    if (manager->currentAction != EPlayerActions::PA_ExitHouse)
        Order(EPlayerStates::PS_ExitHouse, EPlayerActions::PA_ExitHouse, FindThing<TDoor>());
}

bool AI_Base::IsIdle() const {
    return manager->currentStateEnum == EPlayerStates::PS_Idle &&
           manager->currentAction == EPlayerActions::PA_None;
}

bool AI_Base::IsLoading() const {
    return !manager || !Game::instance || Game::instance->loading || !Engine::Get();
}

bool AI_Base::IsGameStill() const {
    return IsLoading() || Engine::Get()->game_paused;
}

Ref<PlayerStateManager> AI_Base::GetPlayer() const {
    return PlayersBody();
}

vec3 AI_Base::Beside(vec3 place, float away) const {
    const float angle = Random::Shared().Range(0.f, glm::two_pi<float>());
    return place + away * vec3(std::sin(angle), 0, std::cos(angle));
}
