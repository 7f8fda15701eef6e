#include "characters/states/social/PlayerFlirtState.h"

#include "ui/hud/people/UIBubble.h"

PlayerFlirtState::PlayerFlirtState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Flirt,
                                           EPlayerActions::PA_Flirt_Interaction,
                                           EFriendActions::Flirt,
                                           "flirt_yes_active",
                                           "flirt_yes_passive",
                                           "flirt_no_active",
                                           "flirt_no_passive",
                                           "flirt",
                                           {0.7f, UIBubble::SPRITE_HAPPY, UIBubble::SPRITE_SHAME,
                                            UIBubble::SPRITE_SAD, UIBubble::SPRITE_WHISTLE}}) {}
