#include "characters/people/behaviours/AI_Base.h"

#include <glm/geometric.hpp>
#include <glm/gtc/constants.hpp>

#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/AnybodyHere.h"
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

// A random spot of the dance floor that no guest or teammate has taken, or is on the way to.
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
    return manager->BeginNow({EOrderActions::OA_None, manager, Ref<TObject>(thing), position}, wantedState,
                             action);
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

// The person who is doing something with the player, or is still on the way to begin.
static Ref<PlayerStateManager> FindPartner(const PlayerStateManager& player) {
    if (IsInteraction(player.currentAction)) return player.targetPlayer;
    Ref<PlayerStateManager> partner;
    IsAnybodyHere([&](PlayerStateManager& one) {
        if (one.targetPlayer == &player && IsInteraction(one.currentAction)) partner = one;
        return bool(partner);
    });
    return partner;
}

bool AI_Base::MakesRoom() {
    using enum EPlayerActions;
    constexpr float tooNear = .7f, aStepBack = 1;  // metres from the two people
    const EPlayerActions own = manager->currentAction;
    const Ref<PlayerStateManager> player = GetPlayer();
    if (!player || (own != PA_None && own != PA_Dance && own != PA_RelaxDrink)) return false;
    const Ref<PlayerStateManager> partner = FindPartner(*player);
    if (!partner || partner == manager) return false;
    for (const Ref<PlayerStateManager>& one : {player, partner}) {
        const EPlayerStates state = one->currentStateEnum;
        const bool isOnTheWay = state == EPlayerStates::PS_Walk ||
                                (state == EPlayerStates::PS_Idle && IsInteraction(one->currentAction));
        const vec3 theirs = one->GetObject().GetPosition();
        const vec3 away = (GetObject().GetPosition() - theirs) * vec3(1, 0, 1);
        if (isOnTheWay || glm::length(away) > tooNear || glm::length(away) == 0) continue;
        for (const float aside : {0.f, 40.f, -40.f, 80.f, -80.f}) {
            const vec3 way = TurnFromDegrees({0, aside, 0}) * glm::normalize(away);
            const auto place = NavMesh::Nearest(theirs + aStepBack * way, .2f);
            if (!place || !HasElbowRoom(*manager, *place)) continue;
            WalkTo(*place);
            return true;
        }
    }
    return false;
}

bool AI_Base::IsIdle() const {
    return manager->currentStateEnum == EPlayerStates::PS_Idle &&
           manager->currentAction == EPlayerActions::PA_None;
}

bool AI_Base::IsWanted() const {
    if (Ui::IsMenuOpen()) return true;
    const Ref<PlayerStateManager> player = GetPlayer();
    return player && std::ranges::any_of(player->actionQueue, [this](const auto& order) {
               return order->targetPlayer == manager;
           });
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
