#include "characters/states/social/PlayerKissState.h"

#include "ui/hud/people/UIBubble.h"

PlayerKissState::PlayerKissState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Kiss,
                                           EPlayerActions::PA_Kiss_Interaction,
                                           EFriendActions::Kiss,
                                           "kiss_yes_active",
                                           "kiss_yes_passive",
                                           "kiss_no_active",
                                           "kiss_no_passive",
                                           "kiss",
                                           {0.4f, UIBubble::SPRITE_HEART, UIBubble::SPRITE_HEART,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE}}) {}
