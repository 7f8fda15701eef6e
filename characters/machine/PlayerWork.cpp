// What a character has to do with videos, collections and fashion. See PlayerStateManager.h.
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"

void PlayerStateManager::Begin(const Order&) {
    UNBUILT;
}
void PlayerStateManager::CheckIdle() {
    UNBUILT;
}
void PlayerStateManager::OpenCollection(const OrderQueue&) {
    UNBUILT;
}
void PlayerStateManager::GoOnWithVideo() {
    UNBUILT;
}
void PlayerStateManager::LeaveVideo(bool) {
    UNBUILT;
}
void PlayerStateManager::GiveBackSeat(const Ref<TObject>&) {
    UNBUILT;
}
void PlayerStateManager::CheckWaitedVideo() {
    UNBUILT;
}
bool PlayerStateManager::CreateVideo(std::int64_t) {
    return UNBUILT;
}
void PlayerStateManager::WaitCreateVideo() {
    UNBUILT;
}
void PlayerStateManager::CollectionEnter(const OrderQueue&) {
    UNBUILT;
}
bool PlayerStateManager::ReponseComents(const OrderQueue&) {
    return UNBUILT;
}
void PlayerStateManager::SetMobileScreen(int) {
    UNBUILT;
}
bool PlayerStateManager::ModaSetCreation_IsShopping() const {
    return UNBUILT;
}
bool PlayerStateManager::ModaSetCreation_IsThinking() const {
    return UNBUILT;
}
void PlayerStateManager::AnimationEvent_ModaPresentationIn() {
    UNBUILT;
}
void PlayerStateManager::RestoreAvatarAfterModaVideo() {
    UNBUILT;
}
bool PlayerStateManager::HasCompletedMarketMiniMissions() const {
    return UNBUILT;
}
