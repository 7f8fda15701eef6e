#include "characters/states/social/PlayerFlirtState.h"

PlayerFlirtState::PlayerFlirtState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Flirt, EPlayerActions::PA_Flirt_Interaction,
                                           EFriendActions::Flirt, "flirt_yes_active", "flirt_yes_passive",
                                           "flirt_no_active", "flirt_no_passive", "flirt"}) {}
