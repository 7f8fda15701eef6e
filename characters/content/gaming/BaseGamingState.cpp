#include "characters/content/gaming/BaseGamingState.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/consoles/TGenericConsole.h"

using namespace platform;
using enum EPlayerStates;

void BaseGamingState::OnEnterState() {
    BaseHouseState::OnEnterState();
    plays_ = false;
    console_ = dynamic_cast<TGenericConsole*>(tObject.Get());
    if (console_ && !console_->trStart)
        LogError("Console has no trStart... we are gonna Die! ", console_->Path());
    if (!console_ || !console_->trStart) return VideoOrder::GiveWay(manager, false);
    console_->AddToUseQueue(manager);
    if (!TakeTurn()) return;
    plays_ = console_->isBeingUsed = true;
    Game::instance->SetConsoleOntheTable(*console_);
    manager.AnimatorSetTrigger(device_.trigger);
}

bool BaseGamingState::TakeTurn() {
    PlayerStateManager* const first = VideoOrder::FirstWaiter(manager, *console_);
    if (!first) return true;
    const bool isAtWork = IsAuto(first->currentStateEnum);
    if (!isAtWork && manager.IsMainPlayer()) return first->CancelCurrentAction(), true;
    if (isAtWork && manager.IsMainPlayer())
        Ui::Say({.title = LocaleManager::getLiteral("_computer_working_vidstar_title"),
                 .text = LocaleManager::getLiteral("_computer_working_vidstar_des"),
                 .face = manager.vidstar.Get()});
    VideoOrder::GiveWay(manager, true);
    return false;
}

void BaseGamingState::OnUpdate() {
    if (const SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    if (!GoesOn(device_.action) || manager.isFriend || !IsBodyAtRest(device_.playing)) return;
    webcam_.Show(manager, console_->cameraWebRT);
    Commit(VidstarAction::Recording);
}

void BaseGamingState::OnExitState() {
    BaseHouseState::OnExitState();
    webcam_.Hide();
    if (console_) {
        if (plays_) console_->isBeingUsed = false;
        console_->RemoveFromQueue(manager);
    }
    if (manager.currentAI) manager.currentAI->forceMove = true;
    if (plays_ && manager.IsMainPlayer() && MiniGameController::currentMiniGame) EndMinigame();
}

// Closes the minigame. If the player's video isn't paused, the video goes on to its next step.
void BaseGamingState::EndMinigame() {
    MiniGameController::CloseCurrentMinigame();
    const Ref<Engine> engine = Engine::Get();
    const auto video = manager.vidstar ? engine->GetCurrentWorkingVideo(manager.vidstar->GetID()) : nullptr;
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    if (!video || (order && !order->isActive)) return;
    video->NextStep();
    engine->OnVideoStateChanged(manager.vidstar->GetID());
}
