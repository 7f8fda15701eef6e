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
    isOpened_ = false;
}

void PlayerClosetUseState::OpenWardrobe() {
    const SceneObject* const spot = GetSpot();
    const bool standsThere = !spot || StandAt(*spot);
    isOpened_ = standsThere && !Ui::IsScreenActive(EPopup::Mobile);  // the player looks at the phone first
    if (!isOpened_) return;
    manager.AnimatorResetTrigger("idle");  // left from the walk
    if (CameOnFoot()) manager.AnimatorPlay("Base Layer.Cloth.anim_dressing_idle");
    if (MirrorEffect* mirror = FindMirror(tObject)) mirror->Prepare();
    if (const Ref<CameraControllers>& cameras = Game::instance->cameras; cameras && cameras->closetCamera)
        cameras->SetCamera(cameras->closetCamera);
    Ui::HideActiveScreen(true);
    Ui::ShowScreen(EPopup::Closet);
}

void PlayerClosetUseState::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_UseCloset)) return;
    if (!isOpened_)
        OpenWardrobe();
    else if (NoScreenComes())
        manager.CancelCurrentAction();
}

void PlayerClosetUseState::OnExitState() {
    BaseHouseState::OnExitState();
    if (!isOpened_) return;
    if (Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    if (MirrorEffect* mirror = FindMirror(tObject)) mirror->Release();
    manager.AnimatorPlay("Base Layer.Idle.anim_stand_idle");
    Ui::HideActiveScreen(true);
}
