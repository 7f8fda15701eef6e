#include "characters/states/social/PlayerHugState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"

STATE(PlayerHugState, PS_Hug)

PlayerHugState::PlayerHugState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Hug,
                                           EPlayerActions::PA_Hug_Interaction,
                                           EFriendActions::Hug,
                                           "hug_yes_active",
                                           "hug_yes_passive",
                                           "hug_no_active",
                                           "hug_no_passive",
                                           "hug",
                                           {0.4f, Bubble::SPRITE_SHAME, Bubble::SPRITE_SHAME,
                                            Bubble::SPRITE_SAD, Bubble::SPRITE_WHISTLE}}) {}
