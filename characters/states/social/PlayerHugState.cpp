#include "characters/states/social/PlayerHugState.h"

PlayerHugState::PlayerHugState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_Hug, EPlayerActions::PA_Hug_Interaction, EFriendActions::Hug,
                    "hug_yes_active", "hug_yes_passive", "hug_no_active", "hug_no_passive", "hug"}) {}
