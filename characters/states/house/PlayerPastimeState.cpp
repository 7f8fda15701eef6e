#include "characters/states/house/PlayerPastimeState.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/Show.h"
#include "services/interface/Bubble.h"
#include "services/sound/SoundManager.h"
#include "world/objects/furniture/TPastime.h"

using namespace platform;

STATE(PlayerPastimeState, PS_Pastime)

namespace {
constexpr float smiles = 2.5f;  // seconds, afterwards
}

TPastime* PlayerPastimeState::GetPastime() const {
    return dynamic_cast<TPastime*>(tObject.Get());
}

void PlayerPastimeState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = false;
    spent_ = 0;
    if (!GetPastime() || tObject->isBeingUsed)
        manager.CancelCurrentAction();
    else
        Begin(*GetPastime());
}

void PlayerPastimeState::Begin(TPastime& pastime) {
    hasBegun_ = pastime.isBeingUsed = true;
    manager.AnimatorResetTrigger("idle");
    manager.AnimatorSetTrigger(pastime.trigger);
    if (!pastime.sound.empty()) SoundManager::playSound(pastime.sound, pastime.GetObject().GetPosition(), 0);
    const BipedBones* bones = manager.GetBipedbones();
    if (!pastime.held || !bones || !bones->handheldBone) return;
    inHands_ = Props::PutCopy(*pastime.held, *bones->handheldBone);
    Show(pastime.held, false);
}

void PlayerPastimeState::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (!GoesOn(EPlayerActions::PA_Pastime)) return;
    if (const SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    spent_ += Time::Delta() * manager.root_animator_player()->speed;
    if (spent_ < GetPastime()->seconds) return;
    manager.currentAction = EPlayerActions::PA_None;
    if (manager.uiBubble) manager.uiBubble->SetOnce(Bubble::SPRITE_HAPPY, smiles);
}

void PlayerPastimeState::OnExitState() {
    BaseHouseState::OnExitState();
    if (inHands_) inHands_->Destroy();
    TPastime* pastime = GetPastime();
    if (!pastime || !hasBegun_) return;
    manager.AnimatorResetTrigger(pastime->trigger);
    pastime->isBeingUsed = false;
    Show(pastime->held, true);
}
