#include "characters/states/social/PlayerAskEngageState.h"

#include "characters/people/relations/EFriendRelation.h"
#include "ui/hud/people/UIBubble.h"

PlayerAskEngageState::PlayerAskEngageState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskEngage,
                                           EPlayerActions::PA_AskEngage_Interaction,
                                           EFriendActions::AskEngage,
                                           "ask_engage_yes_active",
                                           "ask_engage_yes_passive",
                                           "ask_engage_no_active",
                                           "ask_engage_no_passive",
                                           "askengage",
                                           {0.8f, UIBubble::SPRITE_HEART, UIBubble::SPRITE_HAPPY,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE, true}}) {}

void PlayerAskEngageState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    RiseFrom(EFriendRelation::Dating, 1);
}
