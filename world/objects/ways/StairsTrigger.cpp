#include "world/objects/ways/StairsTrigger.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/ways/TStairs.h"

COMPONENT(StairsTrigger, isUp, stairs)

void StairsTrigger::OnTriggerExit(platform::Collider& other) {
    const auto* person = other.GetObject().GetComponent<TPlayer>();
    if (!person || !person->targetPlayer || !stairs) return;
    if (isUp)
        stairs->OnPlayerExitedTriggerUp(person->targetPlayer);
    else
        stairs->OnPlayerExitedTriggerDown(person->targetPlayer);
}
