#include "characters/states/phone/PlayerSelfieState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/states/phone/HeldPhone.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/SelfieCamera.h"

using namespace platform;

STATE(PlayerSelfieState, PS_Selfie)

static constexpr float mayBePushed = .1f;  // the square of a distance in metres
static constexpr int upperFloor = 1;       // it is shown, so that the picture has a ceiling

void PlayerSelfieState::OnEnterState() {
    _once = false;
    original = manager.GetObject().GetPosition();
    manager.AnimatorSetBool("mobile_active", false);
    manager.AnimatorResetTrigger("selfie_out");
    TakeNextLook();
    manager.AnimatorSetTrigger("selfie_in");
    HeldPhone::Take(manager);
    Ui::HideActiveScreen();
    Game::instance->cameras->SetMainCamera(false);
}

// There are three poses and four faces. So a selfie differs from the one before in both, and twelve in a row
// all differ.
void PlayerSelfieState::TakeNextLook() {
    const int selfies = int(DAO::AddToSavedNumber("selfies", 1)) - 1;
    manager.AnimatorSetInteger("selfie_pose", selfies % 3);
    manager.AnimatorSetInteger("selfie_face", 1 + selfies % 4);
}

void PlayerSelfieState::OnUpdate() {
    const vec3 pushed = manager.GetObject().GetPosition() - original;
    if (glm::dot(pushed, pushed) > mayBePushed) manager.GetObject().SetPosition(original);
    if (_once && !SelfieCamera::instance->IsActive())
        manager.ChangeState(EPlayerStates::PS_Idle);
    else if (!_once && IsBodyAtRest("selfie"))
        Pose();
}

void PlayerSelfieState::Pose() {
    _once = true;
    if (Animator* face = manager.animatorExpression()) face->Play("face_neutralHAPPY");
    Game::instance->SetCurrentFloor(upperFloor);
    HeldPhone::SetVisible(manager, false);  // the selfie camera looks out of the phone
    SelfieCamera::instance->ActivateSelfie();
    manager.root_animator_player()->SetEnabled(false);  // holds the pose
}

void PlayerSelfieState::OnExitState() {
    // The body may move again here and not in SelfieCamera, because another camera can also end the selfie.
    manager.root_animator_player()->SetEnabled(true);
    if (SelfieCamera::instance->IsActive()) SelfieCamera::instance->DeactivateSelfie();
    Game::instance->SetCurrentFloor(manager.currentFloor);
    manager.AnimatorSetBool("mobile_active", false);
    manager.AnimatorSetTrigger("selfie_out");
    manager.AnimatorSetInteger("selfie_face", 0);
    HeldPhone::SetVisible(manager, true);
    HeldPhone::PutAway(manager, 2);
}
