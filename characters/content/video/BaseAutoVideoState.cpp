#include "characters/content/video/BaseAutoVideoState.h"

#include "characters/content/video/AutoRecording.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

void BaseAutoVideoState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = usesDevice_ = false;
    device_ = dynamic_cast<TGenericConsole*>(tObject.Get());
    if (!device_) return manager.CancelCurrentAction();
    auto* computer = dynamic_cast<TComputer*>(device_.Get());
    if (computer) computer->UpdateIsComplete();
    if (computer && !Game::instance->IsPCGroupComplete(computer->group)) return manager.CancelCurrentAction();
    const Ref<Engine> engine = Engine::Get();
    const Game::Character first = device_->NextUser();
    if (!work_.edits && first && first != &manager && VideoOrder::CanTake(manager, *device_))
        ForceEndState(*first);  // a recording may interrupt people who only play; editing can wait
    video_ = manager.vidstar ? engine->GetCurrentWorkingVideo(manager.vidstar->GetID()) : nullptr;
    timeToPlay_ = VideoMaker::GetTimeRecordingAutomatic();
    device_->AddToUseQueue(manager);
    usesDevice_ = !std::exchange(device_->isBeingUsed, true);
    if (computer) seat_.Take(*computer);
}

bool BaseAutoVideoState::IsTaken() const {
    const Game::Character first = device_->NextUser();
    auto* computer = dynamic_cast<TComputer*>(device_.Get());
    return (first && first != &manager) ||
           (computer && Game::instance->IsComputerRenderingOrUploading(*computer));
}

void BaseAutoVideoState::OnUpdate() {
    seat_.Update();
    if (manager.currentAction != work_.action && !seat_.GetUp()) return;
    if (!GoesOn(work_.action)) return;
    if (!device_ || !device_->trStart || IsTaken()) return ForceEndState(manager);
    const auto* const computer = dynamic_cast<TComputer*>(device_.Get());
    if (work_.edits && computer && computer->GetRemainingLifetime() < computer->GetLifeTimeDead()) {
        VideoOrder::WaitForPlace(manager, *device_);  // the video goes on by itself after the repair
        return VideoOrder::Interrupt(manager);
    }
    if (VideoOrder::FirstWaiter(manager, *device_)) return;  // another console on the table is in use
    if (!seat_.IsTaken()) PullTo(*device_->trStart, 10, 0);
    if (!hasBegun_) {
        if (seat_.IsTaken() ? seat_.IsReady() : RotateUpdate(TurnTowards(device_->trStart->GetForward())))
            Begin();
        return;
    }
    if (!IsBodyAtRest(work_.working)) return;
    const float days = Engine::Get()->delta_time;
    if (video_ ? AutoRecording::Advance(*video_, days) : (timeToPlay_ -= days) < 0) FinishStep();
}

void BaseAutoVideoState::Begin() {
    hasBegun_ = true;
    if (!seat_.IsTaken()) Game::instance->SetConsoleOntheTable(*device_);
    manager.AnimatorSetBool("think", false);
    manager.AnimatorSetTrigger(work_.trigger);
}

void BaseAutoVideoState::FinishStep() {
    if (!video_) return ForceEndState(manager);
    video_->NextStep();
    Engine::Get()->OnVideoStateChanged(manager.vidstar->GetID());
    if (!work_.edits || video_->status != VideoMaker::EState::Pending) return;
    video_->readyToPublish();
    manager.EndAction();
}

void BaseAutoVideoState::OnExitState() {
    seat_.Leave();
    BaseHouseState::OnExitState();
    if (device_) {
        if (usesDevice_) device_->isBeingUsed = false;
        device_->RemoveFromQueue(manager);
    }
    video_ = nullptr;
    if (manager.currentAI) manager.currentAI->forceMove = true;
    VideoOrder::ResumeComments(manager);
}
