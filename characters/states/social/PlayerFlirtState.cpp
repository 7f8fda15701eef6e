#include "characters/states/social/PlayerFlirtState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"

STATE(PlayerFlirtState, PS_Flirt)

PlayerFlirtState::PlayerFlirtState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Flirt,
                                           EPlayerActions::PA_Flirt_Interaction,
                                           EFriendActions::Flirt,
                                           "flirt_yes_active",
                                           "flirt_yes_passive",
                                           "flirt_no_active",
                                           "flirt_no_passive",
                                           "flirt",
                                           {0.7f, Bubble::SPRITE_HAPPY, Bubble::SPRITE_SHAME,
                                            Bubble::SPRITE_SAD, Bubble::SPRITE_WHISTLE}}) {}
