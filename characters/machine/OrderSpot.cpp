#include "characters/machine/OrderSpot.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"

std::optional<platform::vec3> FindSpot(const PlayerStateManager& character, const OrderQueue& order) {
    if (character.currentAction == EPlayerActions::PA_Goto) return order.targetPosition;
    return UNBUILT;
}
