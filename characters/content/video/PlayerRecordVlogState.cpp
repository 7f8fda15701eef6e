#include "characters/content/video/PlayerRecordVlogState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarController.h"

STATE(PlayerRecordVlogState, PS_RecordVlog)

void PlayerRecordVlogState::OnEnterState() {
    manager.AnimatorResetTrigger("idle");
    manager.AnimatorSetTrigger("vlog");
}

void PlayerRecordVlogState::OnUpdate() {
    if (!IsBodyAtRest("record_vlog")) return;
    if (manager.currentAction != EPlayerActions::PA_RecordVlog)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    webcam_.Show(manager, (manager.targetPlayer ? *manager.targetPlayer : manager).cameraWebVlog);
    if (!manager.isFriend && manager.vidstar && manager.vidstar->nextAction == VidstarAction::Recording)
        manager.vidstar->JumpState(VidstarAction::Recording, manager);
}

void PlayerRecordVlogState::OnExitState() {
    webcam_.Hide();
}
