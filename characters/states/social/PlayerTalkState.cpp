#include "characters/states/social/PlayerTalkState.h"

#include "platform/core/Unbuilt.h"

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
