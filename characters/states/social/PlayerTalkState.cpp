#include "characters/states/social/PlayerTalkState.h"

#include "platform/core/Unbuilt.h"

PlayerTalkState::PlayerTalkState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_Talk, EPlayerActions::PA_Talk_Interaction, EFriendActions::Talk,
                    "talk_yes_active", "talk_yes_passive", "talk_no_active", "talk_no_passive", "talk"}) {}

void PlayerTalkState::OnUpdate() {
    UNBUILT;
}
void PlayerTalkState::OnEnterState() {
    UNBUILT;
}
void PlayerTalkState::OnExitState() {
    UNBUILT;
}
void PlayerTalkState::IncreaseRelation() {
    UNBUILT;
}
void PlayerTalkState::EnterStateRelation() {
    UNBUILT;
}
bool PlayerTalkState::IsSubjectBlackMarket() const {
    return UNBUILT;
}
void PlayerTalkState::EnterStateBlackMarkserSell() {
    UNBUILT;
}
void PlayerTalkState::EnterStateBlackMarkserSellActions() {
    UNBUILT;
}
void PlayerTalkState::EnterStateBlackMarkserSellMinigame() {
    UNBUILT;
}
void PlayerTalkState::EnterStateNPCEventStory() {
    UNBUILT;
}
void PlayerTalkState::prepareGift() {
    UNBUILT;
}
std::shared_ptr<platform::Picture> PlayerTalkState::GetSpriteRewardItemMarket() const {
    return UNBUILT;
}
