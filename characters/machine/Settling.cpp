#include "characters/machine/Settling.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

Spot Spot::Of(const SceneObject& object) {
    return {object.GetPosition(), DegreesFromTurn(TurnTowards(object.GetForward())).y};
}

bool Settle(PlayerStateManager& character, const Spot& stand, const Spot& place, std::string_view there,
            std::string_view back) {
    const Animator& body = *character.root_animator_player();
    const Animator::State now = body.GetState(), next = body.GetNextState();
    const bool isBack = now.IsTagged("idle") && (!body.IsInTransition() || next.IsTagged("idle"));
    float on = 1;
    if (next.IsTagged(there))
        on = next.travel;
    else if (next.IsTagged(back))
        on = 1 - next.travel;
    else if (now.IsTagged(there))
        on = body.IsInTransition() ? 1 : now.travel;
    else if (now.IsTagged(back))
        on = body.IsInTransition() ? 0 : 1 - now.travel;
    else if (now.IsTagged("idle") || now.IsTagged("walk"))  // hasn't begun yet
        on = 0;
    const vec3 from = stand.position, to{place.position.x, from.y, place.position.z};
    SceneObject& object = character.GetObject();
    object.SetPosition(glm::mix(from, to, on));
    object.SetDegrees({0, TurnBetween(stand.facing, place.facing, on), 0});
    return !isBack;
}
