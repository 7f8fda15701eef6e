#include "characters/people/behaviours/AI_FollowPlayer.h"

#include <glm/geometric.hpp>

#include "characters/machine/ElbowRoom.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavMesh.h"

using namespace platform;

COMPONENT_FROM(AI_FollowPlayer, AI_Base)

namespace {

// Metres. The spot beside the player is nearer than `near`, so that whoever stands there has surely arrived.
constexpr float near = 1, beside = .8f, reach = 3;
constexpr int tries = 8;

}  // namespace

void AI_FollowPlayer::Init() {
    AI_Base::Init();
    StartRoutine(cUpdate(*this));
}

Routine AI_FollowPlayer::cUpdate(Ref<AI_FollowPlayer> self) {
    while (self) {
        if (!self->IsGameStill()) co_await cStep(self);
        co_await NextFrame();
    }
}

Routine AI_FollowPlayer::cStep(Ref<AI_FollowPlayer> self) {
    const auto mayWalk = [&self] {
        const EPlayerActions action = self->manager->currentAction;
        return action == EPlayerActions::PA_None || action == EPlayerActions::PA_Goto;
    };
    Ref<PlayerStateManager> player = self->GetPlayer();
    if (!player) co_return;
    const vec3 own = self->manager->GetObject().GetPosition();
    if (glm::distance(own, player->GetObject().GetPosition()) < near || !mayWalk()) co_return;
    if (self->manager->currentAction == EPlayerActions::PA_Goto) {
        co_await Seconds(1);
        if (!self || !player || !mayWalk()) co_return;
        // Keep the spot as long as the player stays, or this person would walk round the player.
        const auto& way = self->manager->currentOrderQueue;
        if (way && glm::distance(way->targetPosition, player->GetObject().GetPosition()) < near) co_return;
    }
    // Try some spots near the player until one has room for this person. If none has, take the last one.
    std::optional<vec3> spot;
    for (int i = 0; i < tries; ++i) {
        spot = NavMesh::Nearest(self->Beside(player->GetObject().GetPosition(), beside), reach);
        if (!spot || HasElbowRoom(*self->manager, *spot)) break;
    }
    if (spot) self->WalkTo(*spot);
}
