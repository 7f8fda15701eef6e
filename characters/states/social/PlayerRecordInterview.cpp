#include "characters/states/social/PlayerRecordInterview.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarController.h"

STATE(PlayerRecordInterview, PS_RecordInterview)

PlayerRecordInterview::PlayerRecordInterview(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_RecordInterview, EPlayerActions::PA_RecordInterview_Interaction,
                    EFriendActions::Interview, "interview_passive", "interview_passive", "interview_passive",
                    "interview_passive", "record_interview"}) {}

void PlayerRecordInterview::OnEnterState() {
    BasePlayerInteractionState::OnEnterState();
    shouldInterview_ = hasSuccessFilled;
    // If the interview can't take place, drop its video, because it would keep the player from asking others.
    if (!shouldInterview_ && manager.IsMainPlayer()) VideoOrder::DropVideo(manager);
}

void PlayerRecordInterview::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    VidstarController* vidstar = manager.vidstar.Get();
    if (manager.currentState != this || !vidstar || !targetPlayer) return;
    webcam_.Show(manager, targetPlayer->cameraWebInterview);
    if (!shouldInterview_ || manager.isFriend || vidstar->nextAction != VidstarAction::Recording) return;
    vidstar->JumpState(VidstarAction::Recording, manager);
    shouldInterview_ = vidstar->nextAction == VidstarAction::Recording;  // it may have to wait
}

void PlayerRecordInterview::OnExitState() {
    BasePlayerInteractionState::OnExitState();
    webcam_.Hide();
}
