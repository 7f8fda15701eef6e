#include "characters/states/social/PlayerAskEngageState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"
#include "simulation/people/EFriendRelation.h"

STATE(PlayerAskEngageState, PS_AskEngage)

PlayerAskEngageState::PlayerAskEngageState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskEngage,
                                           EPlayerActions::PA_AskEngage_Interaction,
                                           EFriendActions::AskEngage,
                                           "ask_engage_yes_active",
                                           "ask_engage_yes_passive",
                                           "ask_engage_no_active",
                                           "ask_engage_no_passive",
                                           "askengage",
                                           {0.8f, Bubble::SPRITE_HEART, Bubble::SPRITE_HAPPY,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE, true}}) {}

void PlayerAskEngageState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    RiseFrom(EFriendRelation::Dating);
}
