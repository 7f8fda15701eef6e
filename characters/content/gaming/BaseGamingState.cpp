#include "characters/content/gaming/BaseGamingState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/consoles/TGenericConsole.h"

using namespace platform;
using enum EPlayerStates;

void BaseGamingState::OnEnterState() {
    BaseHouseState::OnEnterState();
    plays_ = isFilmed_ = false;
    console_ = dynamic_cast<TGenericConsole*>(tObject.Get());
    if (!console_ || !console_->trStart) return GiveWay(false);
    console_->AddToUseQueue(manager);
    if (!TakeTurn()) return;
    plays_ = console_->isBeingUsed = true;
    Game::instance->SetConsoleOntheTable(*console_);
    manager.AnimatorSetTrigger(device_.trigger);
}

bool BaseGamingState::TakeTurn() {
    const Game::Character first = console_->NextUser();
    if (!first || first == &manager) return true;
    const bool records = manager.IsMainPlayer() && manager.currentOrder == EOrderActions::OA_CreateVideo;
    if (manager.isFriend || manager.isCollaborator || IsAuto(first->currentStateEnum))
        return GiveWay(records), false;
    first->CancelCurrentAction();
    return true;
}

void BaseGamingState::GiveWay(bool waits) {
    if (waits)
        manager.PauseCurrentAction();
    else
        manager.CancelCurrentAction();
    manager.currentAction = EPlayerActions::PA_None;
    manager.ChangeState(PS_Idle);
}

void BaseGamingState::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (const SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    if (!GoesOn(device_.action) || manager.isFriend || !IsBodyAtRest(device_.playing)) return;
    ShowWebcam();
    Commit(VidstarAction::Recording);
}

void BaseGamingState::ShowWebcam() {
    const Ref<CameraControllers>& cameras = Game::instance->cameras;
    if (isFilmed_ || !cameras || !console_->cameraWebRT || !manager.vidstar ||
        manager.vidstar->action() != VidstarAction::Recording)
        return;
    const auto video = Engine::Get()->GetCurrentWorkingVideo(manager.vidstar->GetID());
    if (!video || video->data->Automatic) return;
    isFilmed_ = true;
    cameras->SetCamera(console_->cameraWebRT->GetObject().FindComponent<Camera>());
}

void BaseGamingState::OnExitState() {
    BaseHouseState::OnExitState();
    if (isFilmed_ && Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    if (console_) {
        if (plays_) console_->isBeingUsed = false;
        console_->RemoveFromQueue(manager);
    }
    if (manager.currentAI) manager.currentAI->forceMove = true;
    if (plays_ && !manager.isFriend && MiniGameController::currentMiniGame) EndMinigame();
}

// Whoever leaves a recording behind has filmed enough.
void BaseGamingState::EndMinigame() {
    MiniGameController::CloseCurrentMinigame();
    const Ref<Engine> engine = Engine::Get();
    const auto video = manager.vidstar ? engine->GetCurrentWorkingVideo(manager.vidstar->GetID()) : nullptr;
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    if (!video || (order && !order->isActive)) return;
    video->NextStep();
    engine->OnVideoStateChanged(manager.vidstar->GetID());
}
