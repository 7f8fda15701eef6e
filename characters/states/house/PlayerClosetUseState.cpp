#include "characters/states/house/PlayerClosetUseState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/NoScreenComes.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"
#include "world/atmosphere/MirrorEffect.h"
#include "world/objects/TObject.h"

using namespace platform;

STATE(PlayerClosetUseState, PS_ClosetUse)

namespace {

MirrorEffect* FindMirror(const Ref<TObject>& closet) {
    return closet ? closet->GetObject().FindComponent<MirrorEffect>() : nullptr;
}

}  // namespace

void PlayerClosetUseState::OnEnterState() {
    LogInfo("Entrando en el estado closet");
    BaseHouseState::OnEnterState();
    isDressing_ = false;
    doors_ = Doors::Shut;
}

bool PlayerClosetUseState::FacesDoors() {
    const SceneObject* const spot = GetSpot();
    if (!spot) return true;
    StepTowards(spot->GetPosition(), 10);
    vec3 way = tObject->GetObject().GetPosition() - spot->GetPosition();
    way.y = 0;
    return RotateUpdate(TurnTowards(way));
}

bool PlayerClosetUseState::HasOpenedDoors() {
    if (doors_ == Doors::Shut && FacesDoors()) {
        manager.AnimatorResetTrigger("idle");  // left over from the walk
        manager.AnimatorSetTrigger("wardrobe_in");
        doors_ = Doors::Opening;
    }
    if (doors_ == Doors::Opening && IsBodyAtRest("dressing")) doors_ = Doors::Open;
    return doors_ == Doors::Open;
}

bool PlayerClosetUseState::HasShutDoors() {
    if (doors_ == Doors::Shut) return true;
    if (doors_ != Doors::Shutting && FacesDoors()) {
        manager.AnimatorSetTrigger("wardrobe_out");
        doors_ = Doors::Shutting;
    }
    return doors_ == Doors::Shutting && IsOnFoot();
}

void PlayerClosetUseState::BeginToDress() {
    isDressing_ = true;
    if (MirrorEffect* mirror = FindMirror(tObject)) mirror->Prepare();
    if (const Ref<CameraControllers>& cameras = Game::instance->cameras; cameras && cameras->closetCamera)
        cameras->SetCamera(cameras->closetCamera);
    Ui::HideActiveScreen(true);
    Ui::ShowScreen(EPopup::Closet);
}

void PlayerClosetUseState::EndDressing() {
    if (!std::exchange(isDressing_, false)) return;
    if (Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    if (MirrorEffect* mirror = FindMirror(tObject)) mirror->Release();
    Ui::HideActiveScreen(true);
}

void PlayerClosetUseState::OnUpdate() {
    if (tObject && manager.currentAction != EPlayerActions::PA_UseCloset) {
        EndDressing();
        if (!HasShutDoors()) return;
    }
    if (!GoesOn(EPlayerActions::PA_UseCloset)) return;
    if (isDressing_) {
        if (NoScreenComes()) manager.CancelCurrentAction();
        return;
    }
    const SceneObject* const spot = GetSpot();
    const bool isReady = HasOpenedDoors() && (!spot || StandAt(*spot));
    if (isReady && !Ui::IsScreenActive(EPopup::Mobile)) BeginToDress();  // only when the phone is closed
}

void PlayerClosetUseState::OnExitState() {
    BaseHouseState::OnExitState();
    EndDressing();
    for (const char* pull : {"wardrobe_in", "wardrobe_out"}) manager.AnimatorResetTrigger(pull);
    if (doors_ != Doors::Shut && !IsOnFoot()) manager.AnimatorPlay("Base Layer.Idle.anim_stand_idle");
}
