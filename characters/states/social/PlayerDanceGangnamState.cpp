#include "characters/states/social/PlayerDanceGangnamState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"

STATE(PlayerDanceGangnamState, PS_DanceGangnam)

PlayerDanceGangnamState::PlayerDanceGangnamState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_DanceGangnam, EPlayerActions::PA_DanceGangnam_Interaction,
                    EFriendActions::Dance, "gangnamstyle_yes", "gangnamstyle_yes", "gangnamstyle_no_active",
                    "gangnamstyle_no_passive", "gangnamstyle"}) {}

void PlayerDanceGangnamState::IncreaseRelation() {
    for (int i = 0; i < 2; ++i) BasePlayerInteractionState::IncreaseRelation();
}

void PlayerDanceGangnamState::StartAnimation(PlayerStateManager& character) {
    BasePlayerInteractionState::StartAnimation(character);
    character.AnimatorSetTrigger("toGangnam");
}

void PlayerDanceGangnamState::OnAccepted() {
    PlayerStateManager::OnEvent_event_DancedWith(targetPlayer->vidstarID);
}
