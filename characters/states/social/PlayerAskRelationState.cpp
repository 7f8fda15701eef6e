#include "characters/states/social/PlayerAskRelationState.h"

#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"
#include "simulation/people/EFriendRelation.h"

STATE(PlayerAskRelationState, PS_AskRelation)

PlayerAskRelationState::PlayerAskRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskRelation,
                                           EPlayerActions::PA_AskRelation_Interaction,
                                           EFriendActions::AskSeriousRelation,
                                           "ask_date_yes_active",
                                           "ask_date_yes_passive",
                                           "ask_date_no_active",
                                           "ask_date_no_passive",
                                           "askdate",
                                           {0.8f, Bubble::SPRITE_HEART, Bubble::SPRITE_HAPPY,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE, true}}) {}

void PlayerAskRelationState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    RiseFrom(EFriendRelation::More_than_friends);
}
