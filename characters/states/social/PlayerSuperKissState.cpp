#include "characters/states/social/PlayerSuperKissState.h"

PlayerSuperKissState::PlayerSuperKissState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_SuperKiss, EPlayerActions::PA_SuperKiss_Interaction,
                    EFriendActions::SuperKiss, "kiss_passionate_yes_active", "kiss_passionate_yes_passive",
                    "kiss_passionate_no_active", "kiss_passionate_no_passive", "kisspassion"}) {}
