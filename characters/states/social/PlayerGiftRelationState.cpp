#include "characters/states/social/PlayerGiftRelationState.h"

PlayerGiftRelationState::PlayerGiftRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_Gift, EPlayerActions::PA_Gift_Interaction, EFriendActions::Gift,
                    "gift_yes_active", "gift_yes_passive", "gift_no_active", "gift_no_passive", "gift"}) {}
