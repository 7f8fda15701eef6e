#include "characters/states/house/PlayerUseState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "world/objects/TActionObject.h"

STATE(PlayerUseState, PS_Use)

PlayerUseState::PlayerUseState(PlayerStateManager& manager)
    : BaseShortUseState(manager, {EPlayerActions::PA_Use, "use", "anim_use"}) {}

void PlayerUseState::OnDone() {
    if (auto* thing = dynamic_cast<TActionObject*>(tObject.Get())) thing->OnUsed(manager);
}
