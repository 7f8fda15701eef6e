#include "characters/states/social/PlayerKissState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"

STATE(PlayerKissState, PS_Kiss)

PlayerKissState::PlayerKissState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Kiss,
                                           EPlayerActions::PA_Kiss_Interaction,
                                           EFriendActions::Kiss,
                                           "kiss_yes_active",
                                           "kiss_yes_passive",
                                           "kiss_no_active",
                                           "kiss_no_passive",
                                           "kiss",
                                           {0.4f, Bubble::SPRITE_HEART, Bubble::SPRITE_HEART,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE}}) {}
