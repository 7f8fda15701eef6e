#include "characters/states/social/PlayerAskRelationState.h"

#include "characters/people/relations/EFriendRelation.h"
#include "ui/hud/people/UIBubble.h"

PlayerAskRelationState::PlayerAskRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskRelation,
                                           EPlayerActions::PA_AskRelation_Interaction,
                                           EFriendActions::AskSeriousRelation,
                                           "ask_date_yes_active",
                                           "ask_date_yes_passive",
                                           "ask_date_no_active",
                                           "ask_date_no_passive",
                                           "askdate",
                                           {0.8f, UIBubble::SPRITE_HEART, UIBubble::SPRITE_HAPPY,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE, true}}) {}

void PlayerAskRelationState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    RiseFrom(EFriendRelation::More_than_friends, .95f);
}
