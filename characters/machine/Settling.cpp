#include "characters/machine/Settling.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

Spot Spot::Of(const SceneObject& object) {
    return {object.GetPosition(), DegreesFromTurn(TurnTowards(object.GetForward())).y};
}

float HowSettled(const Animator& body, std::string_view there, std::string_view back) {
    const Animator::State now = body.GetState(), next = body.GetNextState();
    if (next.IsTagged(there)) return next.travel;
    if (next.IsTagged(back)) return 1 - next.travel;
    if (now.IsTagged(there)) return body.IsInTransition() ? 1 : now.travel;
    if (now.IsTagged(back)) return body.IsInTransition() ? 0 : 1 - now.travel;
    const bool isOnFoot =  // the movement hasn't begun yet, or is over
        now.IsTagged("idle") || now.IsTagged("walk") || now.IsTagged("cheer");
    return isOnFoot ? 0 : 1;
}

bool Settle(PlayerStateManager& character, const Spot& stand, const Spot& place, std::string_view there,
            std::string_view back) {
    const Animator& body = *character.root_animator_player();
    const bool isBack =
        body.GetState().IsTagged("idle") && (!body.IsInTransition() || body.GetNextState().IsTagged("idle"));
    const float on = HowSettled(body, there, back);
    const vec3 from = stand.position, to{place.position.x, from.y, place.position.z};
    SceneObject& object = character.GetObject();
    object.SetPosition(glm::mix(from, to, on));
    object.SetDegrees({0, TurnBetween(stand.facing, place.facing, on), 0});
    return !isBack;
}
