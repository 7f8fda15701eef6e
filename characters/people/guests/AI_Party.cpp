#include "characters/people/guests/AI_Party.h"

#include <glm/geometric.hpp>

#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;

COMPONENT_FROM(AI_Party, AI_Base, onlyDance, onlyDrink)

void AI_Party::Update() {
    if (IsLoading()) return;
    if (exitNow) return Leave();
    if (MakesRoom()) return;
    if (IsIdle()) NewAction();
}

bool AI_Party::MakesRoom() {
    constexpr float tooNear = .7f, aStepBack = 1;  // metres from them
    const Ref<PlayerStateManager> player = GetPlayer();
    const EPlayerActions own = manager->currentAction;
    const bool isFree = own == PA_None || own == PA_Dance || own == PA_RelaxDrink;
    if (!isFree || !player || !IsInteraction(player->currentAction) || player->currentStateEnum == PS_Idle ||
        player->currentStateEnum == PS_Walk || player->targetPlayer == manager)
        return false;
    for (const Ref<PlayerStateManager>& one : {player, player->targetPlayer}) {
        if (!one) continue;
        const vec3 theirs = one->GetObject().GetPosition();
        const vec3 away = (GetObject().GetPosition() - theirs) * vec3(1, 0, 1);
        if (glm::length(away) > tooNear || glm::length(away) == 0) continue;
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

void AI_Party::NewAction() {
    if (forceMove) ForceWalk();  // away from the door
    if (!IsIdle()) return;
    if (onlyDance)
        Order(PS_Dance, PA_Dance);
    else if (onlyDrink)
        Order(PS_Drink, PA_RelaxDrink);
}
