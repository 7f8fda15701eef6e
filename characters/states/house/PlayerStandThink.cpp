#include "characters/states/house/PlayerStandThink.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/NoScreenComes.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Video.h"
#include "platform/scene/SceneObject.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

STATE(PlayerStandThink, PS_StandThink)

void PlayerStandThink::OnEnterState() {
    manager.AnimatorSetTrigger("stand_think");
    const BipedBones* bones = manager.GetBipedbones();
    if (!bones) return;
    goLlibreta_ = Props::Take("llibreta", bones->handBoneL, Props::notebook);
    goBoli_ = Props::Take("boli", bones->handBoneR, Props::pen);
}

// True if another screen has closed the one in which the player sets up the video. It has to open again, or
// the video would never begin.
bool PlayerStandThink::HasLostSetUp() const {
    const auto video = VideoOrder::VideoOf(manager);
    return video && !video->data->Automatic && video->status == VideoMaker::EState::Thinking &&
           NoScreenComes();
}

void PlayerStandThink::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_StandThink)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    if (!IsBodyAtRest("think_idle") || !manager.vidstar) return;
    VidstarController& thinker = *manager.vidstar;
    if (thinker.action() == VidstarAction::Thinking && HasLostSetUp())
        thinker.nextAction = VidstarAction::Thinking;
    if (thinker.nextAction == VidstarAction::Thinking) thinker.JumpState(VidstarAction::Thinking, manager);
}

void PlayerStandThink::OnExitState() {
    Props::GiveBack(goLlibreta_);
    Props::GiveBack(goBoli_);
}
