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
    talks_ = TakePlace(Tool, false);
    hasBegun_ = false;
    if (!talks_) return;
    TakeTool();
    const platform::Ref<CameraWebCamRealtimeRT> camera =
        tObject1 ? tObject1->GetCameraWebcamController() : nullptr;
    if (camera) cocinaData.myCocinaStartAction->Aim(camera->GetObject());
    webcam_.ShowAhead(manager, camera);  // how the tool is used belongs to the film
    manager.AnimatorResetTrigger("house_cocina_exit");
    manager.AnimatorSetTrigger("house_cocina");
    StartTechnique();
}

void PlayerHouseCocinaStateTecnica::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (!talks_) return;
    if (manager.currentAction != EPlayerActions::PA_HouseCocinaTecnica)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    HoldPlace();
    const platform::Animator& body = *manager.root_animator_player();
    if (body.IsInTransition()) return;
    if (body.GetState().IsTagged("house_cocina")) {
        hasBegun_ = true;
        return;
    }
    if (!hasBegun_) return;
    if (!manager.isFriend) Commit(VidstarAction::Recording);
}

void PlayerHouseCocinaStateTecnica::OnExitState() {
    talks_ = false;
    webcam_.Hide();
    BaseCocinaState::OnExitState();
}
