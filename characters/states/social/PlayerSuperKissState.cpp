#include "characters/states/social/PlayerSuperKissState.h"

#include "ui/hud/people/UIBubble.h"

PlayerSuperKissState::PlayerSuperKissState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_SuperKiss,
                                           EPlayerActions::PA_SuperKiss_Interaction,
                                           EFriendActions::SuperKiss,
                                           "kiss_passionate_yes_active",
                                           "kiss_passionate_yes_passive",
                                           "kiss_passionate_no_active",
                                           "kiss_passionate_no_passive",
                                           "kisspassion",
                                           {0.4f, UIBubble::SPRITE_HEART, UIBubble::SPRITE_HEART,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE, true}}) {}
