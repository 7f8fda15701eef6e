#include "characters/states/places/PlayerPoseForPhotoState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/outside/TPoseFor.h"

using namespace platform;
using enum EPlayerStates;

STATE(PlayerPoseForPhotoState, PS_Pose)

static constexpr float secondsOfFame = 4;

void PlayerPoseForPhotoState::OnEnterState() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    spot_ = order ? dynamic_cast<TPoseFor*>(order->targetObject.Get()) : nullptr;
    poses_ = false;
    seconds_ = 0;
    if (!spot_ || (manager.IsMainPlayer() && spot_->userPosed)) GiveUp();
}

void PlayerPoseForPhotoState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_Pose) return manager.ChangeState(PS_Idle);
    if (manager.IsMainPlayer() && !poses_ && spot_->countPosing > 1)
        return manager.ChangeState(PS_Walk);  // that state waits beside the spot
    if (!poses_) {
        poses_ = RotateUpdate(TurnTowards(spot_->trStart->GetForward())) && IsBodyAtRest("idle");
        if (poses_) manager.AnimatorSetTrigger("pose_for");
        return;
    }
    seconds_ += Time::Delta();
    if (manager.IsMainPlayer() && seconds_ >= secondsOfFame) Finish();
}

void PlayerPoseForPhotoState::GiveUp() {
    manager.CancelCurrentAction();
    manager.ChangeState(PS_Idle);
}

// The more subscribers the star has, the more experience a photo gives: from 5 to 20 % of a level.
void PlayerPoseForPhotoState::Finish() {
    const auto subs = ChannelDAO::total_subscribers;
    const int fame = subs < 10'000 ? 0 : subs < 100'000 ? 1 : subs < 1'000'000 ? 2 : 3;
    TPoseFor::GuardSays("_pose_tittle_guard",
                        LocaleManager::getLiteral(AnyKey(Join("_pose_message_guard_subs_", fame, "_"), 1, 2),
                                                  "name", manager.vidstar->name()));
    spot_->TriggerSecurityPass();
    const Engine& engine = *Engine::Get();
    engine.eventController->Pay(
        int(VidstarController::getExperecienceLevelPercent(engine.vidstar->mainLevel, 5 * (fame + 1))));
    GiveUp();
}
