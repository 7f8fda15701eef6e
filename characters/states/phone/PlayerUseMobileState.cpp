#include "characters/states/phone/PlayerUseMobileState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/animation/Animator.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TActionObject.h"

using namespace platform;
using enum EPlayerStates;

STATE(PlayerUseMobileState, PS_UseMobile)

void PlayerUseMobileState::OnEnterState() {
    onceGenericCameraChange = false;
    manager.currentObject = tObject =
        manager.currentOrderQueue ? manager.currentOrderQueue->targetObject : nullptr;
    if (tObject) tObject->isBeingUsed = true;
    if (manager.previousStateEnum != PS_Idle && manager.previousStateEnum != PS_Walk) return;
    manager.AnimatorSetBool("play_mobile", true);
    manager.AnimatorSetTrigger("mobile_in");
}

void PlayerUseMobileState::OnUpdate() {
    const auto* phone = dynamic_cast<TActionObject*>(tObject.Get());
    if (phone && phone->trStart) TurnTo(phone->trStart->GetTurn(), 10);
    const Animator& body = *manager.root_animator_player();
    if (body.GetState().IsTagged("in") || body.GetState().IsTagged("out") || body.IsInTransition()) return;
    if (manager.currentAction != EPlayerActions::PA_UseMobile) return manager.ChangeState(PS_Idle);
    if (manager.isFriend) return;

    VidstarController& vidstar = *manager.vidstar;
    if (!onceGenericCameraChange && phone && phone->goCameraWhenUsed &&
        vidstar.action() == VidstarAction::Recording) {
        onceGenericCameraChange = true;
        Game::instance->cameras->SetCamera(phone->goCameraWhenUsed->FindComponent<Camera>());
    }
    if (vidstar.nextAction == VidstarAction::Recording) vidstar.JumpState(VidstarAction::Recording, manager);
}

void PlayerUseMobileState::OnExitState() {
    if (tObject) tObject->isBeingUsed = false;
    if (manager.isFriend) return;
    if (onceGenericCameraChange) Game::instance->cameras->SetMainCamera();
    if (MiniGameController::currentMiniGame) LeaveGame();
}

void PlayerUseMobileState::LeaveGame() const {
    MiniGameController::CloseCurrentMinigame();
    Engine& engine = *Engine::Get();
    if (const Engine::Video video = engine.GetCurrentWorkingVideo(manager.vidstarID)) video->NextStep();
    if (!manager.currentOrderQueue || manager.currentOrderQueue->isActive)
        engine.OnVideoStateChanged(manager.vidstarID);
}
