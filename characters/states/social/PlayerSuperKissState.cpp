#include "characters/states/social/PlayerSuperKissState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"

STATE(PlayerSuperKissState, PS_SuperKiss)

PlayerSuperKissState::PlayerSuperKissState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_SuperKiss,
                                           EPlayerActions::PA_SuperKiss_Interaction,
                                           EFriendActions::SuperKiss,
                                           "kiss_passionate_yes_active",
                                           "kiss_passionate_yes_passive",
                                           "kiss_passionate_no_active",
                                           "kiss_passionate_no_passive",
                                           "kisspassion",
                                           {0.4f, Bubble::SPRITE_HEART, Bubble::SPRITE_HEART,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE, true}}) {}
