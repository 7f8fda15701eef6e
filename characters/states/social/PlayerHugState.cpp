#include "characters/states/social/PlayerHugState.h"

#include "ui/hud/people/UIBubble.h"

PlayerHugState::PlayerHugState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Hug,
                                           EPlayerActions::PA_Hug_Interaction,
                                           EFriendActions::Hug,
                                           "hug_yes_active",
                                           "hug_yes_passive",
                                           "hug_no_active",
                                           "hug_no_passive",
                                           "hug",
                                           {0.4f, UIBubble::SPRITE_SHAME, UIBubble::SPRITE_SHAME,
                                            UIBubble::SPRITE_SAD, UIBubble::SPRITE_WHISTLE}}) {}
