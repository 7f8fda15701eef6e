#include "characters/machine/PlayerStateManager.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/states/social/EventMiniGameController.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PlayerStateManager, autoInit)

PlayerStateManager::Heard PlayerStateManager::event_MetWithSomeone, PlayerStateManager::event_AskedDate,
    PlayerStateManager::event_IncreaseToFriend, PlayerStateManager::event_IncreasedRelation,
    PlayerStateManager::event_TalkedWith, PlayerStateManager::event_DancedWith,
    PlayerStateManager::event_MinigameCompleteWithScore;
platform::Event<> PlayerStateManager::event_startedMinigame;

PlayerStateManager::PlayerStateManager() = default;
PlayerStateManager::~PlayerStateManager() = default;

BasePlayerState* PlayerStateManager::GetState(EPlayerStates state) const {
    const auto index = std::size_t(state);
    return index < stateList_.size() ? stateList_[index].get() : nullptr;
}

void PlayerStateManager::Initialize(int) {
    UNBUILT;
}
void PlayerStateManager::SetAsStoryNPC() {
    UNBUILT;
}
void PlayerStateManager::ChangeState(EPlayerStates) {
    UNBUILT;
}
bool PlayerStateManager::EnqueueAction(const Order&) {
    return UNBUILT;
}
void PlayerStateManager::CheckQueue() {
    UNBUILT;
}
void PlayerStateManager::CheckIdle() {
    UNBUILT;
}
void PlayerStateManager::PauseCurrentAction(int) {
    UNBUILT;
}
void PlayerStateManager::ResumAction(int) {
    UNBUILT;
}
void PlayerStateManager::ResumAction(const Order&) {
    UNBUILT;
}
void PlayerStateManager::CancelCurrentAction(int) {
    UNBUILT;
}
void PlayerStateManager::CancelAllOrders() {
    UNBUILT;
}
void PlayerStateManager::PauseAllOrders_CancelOthers() {
    UNBUILT;
}
void PlayerStateManager::RemoveOrderFromQueue(const Order&) {
    UNBUILT;
}
void PlayerStateManager::TriggerOrderCancelled(int) {
    UNBUILT;
}
bool PlayerStateManager::IsOrderEnqueued(EOrderActions) const {
    return UNBUILT;
}
bool PlayerStateManager::QueueContainsAction(EOrderActions) const {
    return UNBUILT;
}
PlayerStateManager::Order PlayerStateManager::getVideoCreateActionQueue(int&) const {
    return UNBUILT;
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
void PlayerStateManager::GoTo(platform::vec3) {
    UNBUILT;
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
void PlayerStateManager::AnimatorSetTrigger(std::string_view) {
    UNBUILT;
}
void PlayerStateManager::AnimatorResetTrigger(std::string_view) {
    UNBUILT;
}
void PlayerStateManager::AnimatorSetBool(std::string_view, bool) {
    UNBUILT;
}
void PlayerStateManager::AnimatorSetFloat(std::string_view, float) {
    UNBUILT;
}
void PlayerStateManager::AnimatorSetInteger(std::string_view, int) {
    UNBUILT;
}
void PlayerStateManager::AnimatorPlay(std::string_view, int, float) {
    UNBUILT;
}
void PlayerStateManager::SetAnimatorSpeed(float) {
    UNBUILT;
}
void PlayerStateManager::InitAnimator() {
    UNBUILT;
}
platform::Animator* PlayerStateManager::root_animator_player() const {
    return UNBUILT;
}
platform::Animator* PlayerStateManager::animatorExpression() const {
    return UNBUILT;
}
void PlayerStateManager::OnAnimatorIdleEnter() {
    UNBUILT;
}
void PlayerStateManager::EnableBreakIdle() {
    UNBUILT;
}
void PlayerStateManager::TriggerCelebrateLevel() {
    UNBUILT;
}
void PlayerStateManager::TriggerCelebrateDone() {
    UNBUILT;
}
void PlayerStateManager::TriggerLevel() {
    UNBUILT;
}
void PlayerStateManager::SetUpColliders() {
    UNBUILT;
}
void PlayerStateManager::SetColliders(bool) {
    UNBUILT;
}
void PlayerStateManager::UpdateRenderers() {
    UNBUILT;
}
BipedBones* PlayerStateManager::GetBipedbones() const {
    return UNBUILT;
}
void PlayerStateManager::ShowAlertSign() {
    UNBUILT;
}
void PlayerStateManager::HideAlertSign() {
    UNBUILT;
}
void PlayerStateManager::GiveDrink() {
    UNBUILT;
}
void PlayerStateManager::DisposeDrink() {
    UNBUILT;
}
void PlayerStateManager::GiveMicro() {
    UNBUILT;
}
void PlayerStateManager::OnEnable() {
    UNBUILT;
}
void PlayerStateManager::Update() {
    UNBUILT;
}
void PlayerStateManager::OnDisable() {
    UNBUILT;
}
void PlayerStateManager::OnDestroy() {
    UNBUILT;
}
const std::vector<platform::Ref<platform::Animator>>& PlayerStateManager::animatorParts() const {
    static const std::vector<platform::Ref<platform::Animator>> none;
    UNBUILT;
    return none;
}
