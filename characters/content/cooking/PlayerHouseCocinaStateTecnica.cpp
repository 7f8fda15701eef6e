#include "characters/content/cooking/PlayerHouseCocinaStateTecnica.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/objects/work/TGenericUtensilio.h"

STATE(PlayerHouseCocinaStateTecnica, PS_HouseCocinaTecnica)

void PlayerHouseCocinaStateTecnica::OnEnterState() {
    BaseCocinaState::OnEnterState();
    talks_ = false;
    TakePlace(Tool, false);
}

void PlayerHouseCocinaStateTecnica::Begin() {
    TakeTool();
    const platform::Ref<CameraWebCamRealtimeRT> camera =
        tObject1 ? tObject1->GetCameraWebcamController() : nullptr;
    if (camera) cocinaData.myCocinaStartAction->Aim(camera->GetObject());
    webcam_.ShowAhead(manager, camera);  // the tool is used before the recording begins
    manager.AnimatorResetTrigger("house_cocina_exit");
    manager.AnimatorSetTrigger("house_cocina");
    StartTechnique();
}

void PlayerHouseCocinaStateTecnica::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_HouseCocinaTecnica)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    if (!HoldPlace()) return;
    const platform::Animator& body = *manager.root_animator_player();
    if (body.IsInTransition()) return;
    if (body.GetState().IsTagged("house_cocina")) {
        talks_ = true;
        return;
    }
    if (!talks_) return;
    if (manager.isFriend) return;
    Commit(VidstarAction::Recording);
    webcam_.Show(manager, tObject1 ? tObject1->GetCameraWebcamController() : nullptr);
}

void PlayerHouseCocinaStateTecnica::OnExitState() {
    webcam_.Hide();
    BaseCocinaState::OnExitState();
}
