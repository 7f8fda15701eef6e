#include "characters/content/gaming/PlayerPlayPcDuo.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "simulation/scene/Game.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"

STATE(PlayerPlayPcDuo, PS_PlayComputerDuo)

PlayerPlayPcDuo::PlayerPlayPcDuo(PlayerStateManager& manager)
    : DuoAtConsole(manager, {EPlayerStates::PS_PlayComputerDuo, EPlayerActions::PA_PlayComputerDuo,
                             "play_pc_duo", "playing_pc_duo"}),
      seat_(manager) {}

bool PlayerPlayPcDuo::MayUse() {
    computer_ = dynamic_cast<TComputer*>(tObject.Get());
    if (!computer_) return VideoOrder::GiveWay(manager, false), false;
    computer_->UpdateIsComplete();
    const bool isBusy = !Tutorial::IsRunning() && Game::instance->IsComputerRenderingOrUploading(*computer_);
    if (isBusy || !Game::instance->IsPCGroupComplete(computer_->group))
        return VideoOrder::GiveWay(manager, true), false;
    VideoOrder::CloseCards();
    return true;
}

void PlayerPlayPcDuo::OnBegin() {
    if (!IAmActive) return;
    seat_.Take(*computer_);
    headphones_ = FindThing<THeadphone>(
        [this](THeadphone& one) { return one.computer == computer_ && one.GetObject().IsActive(); });
    if (headphones_) headphones_->BePutOnBy(manager);
    if (const auto& stool = computer_->animatorTaburete) {
        stool->GetObject().SetActive(true);
        stool->ResetTrigger("hide");
        stool->Play("anim_colaborator_pc_ini_taburete", 0, 0);
    }
}

void PlayerPlayPcDuo::KeepPlace() {
    if (IAmActive)
        seat_.Update();
    else
        DuoAtConsole::KeepPlace();
}
bool PlayerPlayPcDuo::HasGotUp() {
    return (!headphones_ || headphones_->TakeOff()) && seat_.GetUp();
}

void PlayerPlayPcDuo::OnUpdate() {
    if (manager.currentAction == EPlayerActions::PA_PlayComputerDuo) CheckTechHealth();
    DuoAtConsole::OnUpdate();
}

bool PlayerPlayPcDuo::CheckTechHealth() {
    if (!IAmActive || !computer_ || computer_->GetRemainingLifetime() >= computer_->GetLifeTimeDead())
        return false;
    VideoOrder::CloseCards();
    VideoOrder::Interrupt(manager);
    return true;
}

void PlayerPlayPcDuo::OnExitState() {
    seat_.Leave();
    if (headphones_) std::exchange(headphones_, nullptr)->Remove();
    if (IAmActive && started && computer_ && computer_->animatorTaburete)
        computer_->animatorTaburete->SetTrigger("hide");
    DuoAtConsole::OnExitState();
}
