#include "characters/states/social/PlayerGiftRelationState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"

STATE(PlayerGiftRelationState, PS_Gift)

PlayerGiftRelationState::PlayerGiftRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Gift,
                                           EPlayerActions::PA_Gift_Interaction,
                                           EFriendActions::Gift,
                                           "gift_yes_active",
                                           "gift_yes_passive",
                                           "gift_no_active",
                                           "gift_no_passive",
                                           "gift",
                                           {0.7f, Bubble::SPRITE_HAPPY, Bubble::SPRITE_SHAME,
                                            Bubble::SPRITE_SAD, Bubble::SPRITE_WHISTLE, false, 3}}) {}
