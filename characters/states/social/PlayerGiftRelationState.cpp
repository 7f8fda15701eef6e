#include "characters/states/social/PlayerGiftRelationState.h"

#include "ui/hud/people/UIBubble.h"

PlayerGiftRelationState::PlayerGiftRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Gift,
                                           EPlayerActions::PA_Gift_Interaction,
                                           EFriendActions::Gift,
                                           "gift_yes_active",
                                           "gift_yes_passive",
                                           "gift_no_active",
                                           "gift_no_passive",
                                           "gift",
                                           {0.7f, UIBubble::SPRITE_HAPPY, UIBubble::SPRITE_SHAME,
                                            UIBubble::SPRITE_SAD, UIBubble::SPRITE_WHISTLE, false, 3}}) {}
