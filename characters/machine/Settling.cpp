#include "characters/machine/Settling.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

bool Settle(PlayerStateManager& character, const SceneObject& stand, const SceneObject& place,
            std::string_view there, std::string_view back) {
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
    else if (now.IsTagged("idle"))
        on = 0;
    const vec3 from = stand.GetPosition();
    vec3 to = place.GetPosition();
    to.y = from.y;
    SceneObject& object = character.GetObject();
    object.SetPosition(glm::mix(from, to, on));
    const float facing = DegreesFromTurn(TurnTowards(stand.GetForward())).y;
    object.SetDegrees({0, TurnBetween(facing, DegreesFromTurn(TurnTowards(place.GetForward())).y, on), 0});
    return !isBack;
}
