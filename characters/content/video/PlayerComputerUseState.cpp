#include "characters/content/video/PlayerComputerUseState.h"

#include <utility>

#include "characters/avatar/BipedBones.h"
#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/camera/OutlineObject.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/NoScreenComes.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"

using namespace platform;
using enum EOrderActions;
using enum VidstarAction;

STATE(PlayerComputerUseState, PS_ComputerUse)

namespace {

constexpr float sleepy = 1, tired = 20;  // below this energy, the star types like that

bool IsUnboxing(const std::shared_ptr<VideoMaker>& video) {
    return video && video->videoType == VideoType::Game_Unboxing;
}

// Puts the box of the game at the star's left hand, turned like the star. For editing, the box is put away.
void HoldUpBox(const PlayerStateManager& star) {
    const Ref<BoxPresent>& parcel = Game::instance->box;
    if (!parcel || !parcel->goUnboxing) return;
    if (star.vidstar->nextAction == Editing)  // put the box away, because the hands have to type
        return Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(parcel->goUnboxing, nullptr));
    parcel->goUnboxing->SetTurn(star.GetObject().GetTurn());
    parcel->goUnboxing->SetPosition(star.GetBipedbones()->handBoneL->GetPosition() +
                                    star.GetObject().GetForward() * .04f - vec3(0, .03f, 0));
}

}  // namespace

// ---------------------------------------------------------------- sitting down

void PlayerComputerUseState::OnEnterState() {
    BaseHouseState::OnEnterState();
    shopOnce_ = false;
    computer_ = dynamic_cast<TComputer*>(tObject.Get());
    if (!computer_) return Leave(Way::Cancel);
    computer_->AddToUseQueue(manager);
    RefreshTempVideoMaker();
    computer_->UpdateIsComplete();
    const Ref<Game>& game = Game::instance;
    if (!game->IsPCGroupComplete(computer_->group)) return Leave(Way::Cancel);
    if (!TakeTurn()) return;
    if (!Tutorial::IsRunning() && game->IsComputerRenderingOrUploading(*computer_) &&
        (!manager.IsMainPlayer() || manager.currentOrder == OA_CreateVideo))
        return Leave(manager.IsMainPlayer() ? Way::Pause : Way::Cancel);
    computer_->isBeingUsed = true;
    BeginToSit();
}

bool PlayerComputerUseState::TakeTurn() {
    const Game::Character first = computer_->NextUser();
    if (!first || first == &manager) return true;
    if (manager.isFriend) return Leave(Way::Cancel), false;
    if (IsAuto(first->currentStateEnum)) {
        const EOrderActions order = manager.currentOrder;
        if (order == OA_Shop || order == OA_ChatWithFriend)  // another computer may be free
            return Leave(Way::BeginAnew), false;
        const bool waits = manager.IsMainPlayer() && order == OA_ResponseComents;
        return Leave(waits ? Way::Pause : Way::Cancel), false;
    }
    if (manager.isCollaborator) return Leave(Way::StepBack), false;
    first->CancelCurrentAction();
    return true;
}

// Makes the person leave the computer. Orders for videos are usually paused, and most others are cancelled.
void PlayerComputerUseState::Leave(Way way) {
    const bool waits = manager.currentOrder == OA_CreateVideo || way == Way::Pause;
    const bool isVideo = manager.currentOrder == OA_CreateVideo || manager.currentOrder == OA_ResponseComents;
    if (way == Way::StepBack)
        manager.EndAction();
    else if (way == Way::BeginAnew)
        manager.BeginAnew();
    else if (waits && isVideo && !manager.isFriend) {
        if (computer_) VideoOrder::WaitForPlace(manager, *computer_);
        manager.PauseCurrentAction();
    } else
        manager.CancelCurrentAction();
    if (!seat_.IsTaken()) manager.ChangeState(EPlayerStates::PS_Idle);  // a sitting person stands up first
}

void PlayerComputerUseState::BeginToSit() {
    seat_.Take(*computer_);
    for (const char* pose : {"tired", "sleepy", "normal", "boost"}) manager.AnimatorResetTrigger(pose);
    headphones_ = FindThing<THeadphone>(
        [this](THeadphone& one) { return one.computer == computer_ && one.GetObject().IsActive(); });
    if (headphones_ && manager.IsMainPlayer()) headphones_->BePutOnBy(manager);
    if (IsMakingVideo()) VideoOrder::CloseCards();
}

void PlayerComputerUseState::SitDown() {
    const VidstarAction plan = manager.vidstar ? manager.vidstar->nextAction : Idle;
    const bool unboxes = IsUnboxing(tempVideoMaker);
    const bool plays = tempVideoMaker && plan == Recording && !unboxes;
    manager.AnimatorSetBool("think", plan == Thinking);
    manager.AnimatorSetBool("recording_unboxing", unboxes && plan == Recording);
    manager.AnimatorSetTrigger(plays ? "play_pc" : "sit");
}

// ---------------------------------------------------------------- each frame

void PlayerComputerUseState::RefreshTempVideoMaker() {
    const EOrderActions order = manager.currentOrder;
    if (!manager.currentOrderQueue || !manager.vidstar ||
        (order != OA_CreateVideo && order != OA_Recreativa && order != OA_WaitVideo))
        return;
    tempVideoMaker = Engine::Get()->GetCurrentWorkingVideo(manager.vidstar->GetID());
}

bool PlayerComputerUseState::IsMakingVideo() const {
    return tempVideoMaker && !tempVideoMaker->data->Automatic;
}

void PlayerComputerUseState::OnUpdate() {
    if (!computer_ && manager.currentAction == EPlayerActions::PA_UseComputer) manager.CancelCurrentAction();
    seat_.Update();
    const bool works = manager.currentAction == EPlayerActions::PA_UseComputer ||
                       manager.currentAction == EPlayerActions::PA_ResponseComents;
    if (!works) {
        if ((!headphones_ || headphones_->TakeOff()) && seat_.GetUp())
            manager.ChangeState(EPlayerStates::PS_Idle);
        return;
    }
    if (IsBodyAtRest("playing_pc"))
        Play();
    else if (IsBodyAtRest("sit_idle"))
        Work();
    else if (seat_.IsReady() && IsBodyAtRest("idle"))
        SitDown();  // also if something made the star stand up meanwhile
    CheckWhetherToGo();
}

void PlayerComputerUseState::Play() {
    if (manager.isFriend || !manager.vidstar) return;
    if (!Errands::Get().openStore && !Errands::Get().openVideoEditor)
        webcam_.Show(manager, computer_->cameraWebRT);
    if (Errands::Get().openVideoEditor) OpenEditor();
    switch (manager.vidstar->nextAction) {
        case Recording:
            manager.AnimatorResetTrigger("play_pc");
            manager.AnimatorResetTrigger("standup");
            return Commit(Recording);
        case Editing:
        case RespondingComments:
            webcam_.Hide();
            manager.AnimatorSetTrigger("sit");  // puts the gamepad down and turns to the keyboard
            return;
        default:
            return;
    }
}

void PlayerComputerUseState::Work() {
    if (manager.isFriend || !manager.vidstar) return;
    if (Errands::Get().openStore && manager.IsMainPlayer()) OpenShop();
    if (Errands::Get().openVideoEditor) OpenEditor();
    if (IsUnboxing(tempVideoMaker)) HoldUpBox(manager);
    ShowEnergy();
    switch (manager.vidstar->nextAction) {
        case Thinking:
            return Commit(Thinking);
        case Recording:
            if (!tempVideoMaker) return;
            if (IsUnboxing(tempVideoMaker)) return Commit(Recording);
            manager.AnimatorSetBool("think", false);
            return manager.AnimatorSetTrigger("play_pc");
        case Editing:
            webcam_.Hide();
            manager.AnimatorSetBool("recording_unboxing", false);
            RefreshTempVideoMaker();
            if (Ui::Exists() && IsMakingVideo()) Errands::Get().openVideoEditor = true;
            return Commit(Editing);
        case RespondingComments:
            manager.stateActionPercentage = 0;
            return Commit(RespondingComments);
        case ChatingFriend:
            if (Tutorial::IsActiveObjective(EObjective::FinChat)) Engine::Get()->SetSpeedFactor(10);
            return Commit(ChatingFriend);
        default:
            return;
    }
}

void PlayerComputerUseState::ShowEnergy() {
    const float energy = manager.vidstar->energy();
    const Animator& body = *manager.root_animator_player();
    const bool isTired = energy < tired && energy >= sleepy, isSleepy = energy < sleepy;
    const auto show = [&](bool now, std::string_view state, std::string_view pose) {
        if (now != body.IsIn(state)) manager.AnimatorSetTrigger(now ? pose : "normal");
    };
    if (isTired || body.IsIn("anim_sit_typing_tired")) show(isTired, "anim_sit_typing_tired", "tired");
    if (isSleepy || body.IsIn("anim_sit_typing_sleepy")) show(isSleepy, "anim_sit_typing_sleepy", "sleepy");
}

TMonitor* PlayerComputerUseState::FindMonitor(bool activeOnly) const {
    return FindThing<TMonitor>(
        [&](TMonitor& one) { return one.GetGroup() == computer_->group && (!activeOnly || one.IsActive()); });
}

// Returns the computer's monitor. If it isn't active, first shows the floor that the star is on.
TMonitor* PlayerComputerUseState::ShowMonitor() {
    if (TMonitor* const monitor = FindMonitor(true)) return monitor;
    Engine::Get()->SelectVidstar(manager.vidstar->GetID());
    return FindMonitor(false);
}

void PlayerComputerUseState::OpenShop() {
    if (!shopOnce_) {
        shopOnce_ = !Ui::IsScreenActive(EPopup::Mobile);  // wait until the phone is closed
        if (!shopOnce_) return;
        TMonitor* const monitor = ShowMonitor();
        if (!monitor) return manager.CancelCurrentAction();
        monitor->ActivateUI(TMonitor::UIType::Shop, nullptr);
        if (!Tutorial::IsActiveObjective(EObjective::AbreTiendaComida)) return;
        Tutorial::CompleteObjective(EObjective::AbreTiendaComida);
        HouseRules::EndTutorialOutline(FindThing<TFreezer>());
    } else if (manager.currentOrder == OA_Shop && NoScreenComes()) {
        manager.CancelCurrentAction();
    }
}

void PlayerComputerUseState::OpenEditor() {
    if (!IsMakingVideo() || tempVideoMaker->status != VideoMaker::EState::Editing) return;
    if (Ui::IsScreenActive(EPopup::Mobile)) return;
    if (std::exchange(shopOnce_, true) && !NoScreenComes()) return;
    if (TMonitor* const monitor = ShowMonitor())
        monitor->ActivateUI(TMonitor::UIType::Editor, tempVideoMaker.get());
}

void PlayerComputerUseState::CheckWhetherToGo() {
    const bool isTaken =
        manager.currentOrder == OA_CreateVideo && Game::instance->IsComputerRenderingOrUploading(*computer_);
    const Game::Character next = computer_->NextUser();
    if (isTaken || (next && next != &manager))
        manager.EndAction();
    else
        CheckTechHealth();
}

bool PlayerComputerUseState::CheckTechHealth() {
    if (computer_->GetRemainingLifetime() >= computer_->GetLifeTimeDead() || Tutorial::IsRunning())
        return false;
    if (manager.IsMainPlayer() && IsMakingVideo())
        if (TMonitor* monitor = FindMonitor(true)) monitor->DisableUI();
    if (manager.IsMainPlayer()) VideoOrder::CloseCards();
    VideoOrder::Interrupt(manager);
    return true;
}

// ---------------------------------------------------------------- getting up

// Outlines the bookshelf, and moves the camera there.
static void PointAtBooks() {
    const TShelvesBooks* const books = FindThing<TShelvesBooks>();
    if (!books) return;
    if (auto* outline = books->GetObject().FindComponent<OutlineObject>()) outline->SetTutorialOutline(-1);
    auto* const view = Game::instance->cameras->mainCamera->GetObject().FindComponent<CameraMove>();
    if (view && books->trStart)
        view->MoveTowardsNewCenter(books->trStart->GetPosition(), 200, false, .5f, .7f);
}

void PlayerComputerUseState::CloseMonitor() {
    Errands& errands = Errands::Get();
    const bool shopped = std::exchange(errands.openStore, false),
               edited = std::exchange(errands.openVideoEditor, false);
    if (TMonitor* monitor = computer_ && (shopped || edited) ? FindMonitor(true) : nullptr)
        monitor->DisableUI();
    if (!shopped) return;
    if (Tutorial::IsRunning(PostTutorial::Casa2Inicio)) PointAtBooks();
    Tutorial::CompleteObjective(EObjective::CierraTienda);
}

void PlayerComputerUseState::OnExitState() {
    const bool sat = seat_.IsTaken();
    seat_.Leave();
    BaseHouseState::OnExitState();
    if (computer_) {
        if (sat) computer_->isBeingUsed = false;
        computer_->RemoveFromQueue(manager);
    }
    for (const char* pose : {"tired", "sleepy", "normal", "boost", "sit", "play_pc"})
        manager.AnimatorResetTrigger(pose);
    if (headphones_) std::exchange(headphones_, nullptr)->Remove();
    const Ref<Engine> engine = Engine::Get();
    if (manager.IsMainPlayer()) {
        if (sat) CloseMonitor();
        if (engine->vidstar->futureFriendChat) {
            engine->vidstar->futureFriendChat->Save();
            if (!Tutorial::IsActiveObjective(EObjective::Reparar))
                HouseRules::EndTutorialOutline(FindThing<TComputer>());
        }
        if (Tutorial::IsRunning(PostTutorial::Social)) engine->SetSpeedFactor(1);
        Tutorial::CompleteObjective(EObjective::FinChat);
    }
    webcam_.Hide();
    if (const Ref<BoxPresent>& box = Game::instance->box;
        IsUnboxing(tempVideoMaker) && box && box->goUnboxing)
        Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(box->goUnboxing, nullptr));
    tempVideoMaker = nullptr;
    if (manager.currentAI) manager.currentAI->forceMove = true;
    VideoOrder::ResumeComments(manager);
}
