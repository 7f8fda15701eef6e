#include "characters/content/video/PlayerComputerUseState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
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
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/RollingChair.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/computer/TMonitor.h"

using namespace platform;
using enum EOrderActions;
using enum VidstarAction;

STATE(PlayerComputerUseState, PS_ComputerUse)

namespace {

constexpr float sleepy = 1, tired = 20;  // energy
constexpr float oneStep = .8f;           // from where one stands to the seat

bool IsUnboxing(const std::shared_ptr<VideoMaker>& video) {
    return video && video->videoType == VideoType::Game_Unboxing;
}

}  // namespace

// ---------------------------------------------------------------- sitting down

void PlayerComputerUseState::OnEnterState() {
    BaseHouseState::OnEnterState();
    isSeated_ = isLeaving_ = shopOnce_ = filmsItself_ = false;
    computer_ = dynamic_cast<TComputer*>(tObject.Get());
    if (!computer_) return Leave(Way::Cancel);
    computer_->AddToUseQueue(manager);
    RefreshTempVideoMaker();
    computer_->UpdateIsComplete();
    const Ref<Game>& game = Game::instance;
    if (!game->IsPCGroupComplete(computer_->group)) return Leave(Way::Pause);
    if (!TakeTurn()) return;
    if (game->IsComputerRenderingOrUploading(*computer_) &&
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
        const bool waits = manager.IsMainPlayer() && manager.currentOrder == OA_ResponseComents;
        return Leave(waits ? Way::Pause : Way::Cancel), false;
    }
    if (manager.isCollaborator) return Leave(Way::StepBack), false;
    first->CancelCurrentAction();
    return true;
}

// An order for a video waits where it would be paused; others are given up.
void PlayerComputerUseState::Leave(Way way) {
    const bool waits = manager.currentOrder == OA_CreateVideo || way == Way::Pause;
    const bool isVideo = manager.currentOrder == OA_CreateVideo || manager.currentOrder == OA_ResponseComents;
    if (way == Way::StepBack)
        manager.currentAction = EPlayerActions::PA_None;
    else if (waits && isVideo && !manager.isFriend)
        manager.PauseCurrentAction();
    else
        manager.CancelCurrentAction();
    if (!isSeated_) manager.ChangeState(EPlayerStates::PS_Idle);  // otherwise one stands up first
}

void PlayerComputerUseState::BeginToSit() {
    isSeated_ = true;
    stand_ = Spot::Of(manager.GetObject());
    chair_ = computer_->trStart ? RollingChair::FindBeside(computer_->trStart->GetPosition()) : nullptr;
    for (const char* pose : {"tired", "sleepy", "normal", "boost"}) manager.AnimatorResetTrigger(pose);
    const VidstarAction plan = manager.vidstar ? manager.vidstar->nextAction : Idle;
    const bool unboxes = IsUnboxing(tempVideoMaker);
    const bool plays = tempVideoMaker && plan == Recording && !unboxes;
    manager.AnimatorSetBool("think", plan == Thinking);
    manager.AnimatorSetBool("recording_unboxing", unboxes && plan == Recording);
    manager.AnimatorSetTrigger(plays ? "play_pc" : "sit");
    headphones_ = FindThing<THeadphone>(
        [this](THeadphone& one) { return one.computer == computer_ && one.GetObject().IsActive(); });
    if (headphones_ && manager.IsMainPlayer()) headphones_->PutOnPlayer(manager);
    if (tempVideoMaker && !tempVideoMaker->data->Automatic &&
        Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame))
        Ui::HideScreen(EPopup::VideoCardsGame);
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
    BasePlayerState::OnUpdate();
    if (!computer_ && manager.currentAction == EPlayerActions::PA_UseComputer) manager.CancelCurrentAction();
    const bool sits = Sit();
    const bool works = manager.currentAction == EPlayerActions::PA_UseComputer ||
                       manager.currentAction == EPlayerActions::PA_ResponseComents;
    if (!works) {
        const bool isUp = IsBodyAtRest("idle");
        if (isUp && (isLeaving_ || !sits)) return manager.ChangeState(EPlayerStates::PS_Idle);
        if (!isUp && !IsBodyAtRest("rising")) manager.AnimatorSetTrigger("idle");
        isLeaving_ = true;
        return;
    }
    if (IsBodyAtRest("playing_pc"))
        Play();
    else if (IsBodyAtRest("sit_idle"))
        Work();
    CheckWhetherToGo();
}

// Desks have a seat; where one stands before it is the computer's own.
const SceneObject* PlayerComputerUseState::FindSeat() const {
    const SceneObject* const stand = computer_ ? computer_->trStart.Get() : nullptr;
    const SceneObject& object = stand ? computer_->GetObject() : manager.GetObject();
    for (const SceneObject* place : {&object, const_cast<const SceneObject*>(object.GetParent())}) {
        const SceneObject* const seat = stand && place ? place->Find("seat") : nullptr;
        if (seat && glm::distance(seat->GetPosition(), stand->GetPosition()) < oneStep) return seat;
    }
    return stand;
}

bool PlayerComputerUseState::Sit() {
    const SceneObject* const place = FindSeat();
    if (!place) return true;
    const Spot seat = Spot::Of(*place);
    const bool sits = Settle(manager, stand_, seat, "seated", "rising");
    const float way = glm::distance(stand_.position, seat.position);
    const float gone = glm::distance(stand_.position, manager.GetObject().GetPosition());
    if (chair_) chair_->DrawUp(seat.position, seat.facing, way > 0 ? std::min(gone / way, 1.f) : 1);
    return sits;
}

void PlayerComputerUseState::Play() {
    if (manager.isFriend || !manager.vidstar) return;
    ShowWebcam();
    if (Errands::Get().openVideoEditor) OpenEditor();
    switch (manager.vidstar->nextAction) {
        case Recording:
            manager.AnimatorResetTrigger("play_pc");
            manager.AnimatorResetTrigger("standup");
            return Commit(Recording);
        case Editing:
        case RespondingComments:
            manager.AnimatorSetTrigger("sit");  // puts the gamepad down; the keyboard comes next
            return;
        default:
            return;
    }
}

void PlayerComputerUseState::Work() {
    if (manager.isFriend || !manager.vidstar) return;
    if (Errands::Get().openStore && manager.IsMainPlayer()) OpenShop();
    if (Errands::Get().openVideoEditor) OpenEditor();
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
            RefreshTempVideoMaker();
            if (Ui::Exists() && IsMakingVideo()) Errands::Get().openVideoEditor = true;
            return Commit(Editing);
        case RespondingComments:
            manager.stateActionPercentage = 0;
            return Commit(RespondingComments);
        case ChatingFriend:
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

void PlayerComputerUseState::ShowWebcam() {
    const Ref<CameraControllers>& cameras = Game::instance->cameras;
    if (filmsItself_ || !computer_->cameraWebRT || !cameras ||
        ((Errands::Get().openStore || Errands::Get().openVideoEditor)) ||
        manager.vidstar->action() != Recording || !IsMakingVideo())
        return;
    filmsItself_ = true;
    cameras->SetCamera(computer_->cameraWebRT->GetObject().FindComponent<Camera>());
}

TMonitor* PlayerComputerUseState::FindMonitor(bool activeOnly) const {
    return FindThing<TMonitor>(
        [&](TMonitor& one) { return one.GetGroup() == computer_->group && (!activeOnly || one.IsActive()); });
}

void PlayerComputerUseState::OpenShop() {
    if (!std::exchange(shopOnce_, true)) {
        TMonitor* monitor = FindMonitor(true);
        if (!monitor) monitor = FindMonitor(false);
        if (monitor) monitor->ActivateUI(TMonitor::UIType::Shop, nullptr);
    } else if (manager.currentOrder == OA_Shop && NoScreenComes()) {
        manager.CancelCurrentAction();
    }
}

void PlayerComputerUseState::OpenEditor() {
    if (shopOnce_ || !IsMakingVideo()) return;
    shopOnce_ = true;
    if (TMonitor* monitor = FindMonitor(true))
        monitor->ActivateUI(TMonitor::UIType::Editor, tempVideoMaker.get());
}

void PlayerComputerUseState::CheckWhetherToGo() {
    const bool isTaken =
        manager.currentOrder == OA_CreateVideo && Game::instance->IsComputerRenderingOrUploading(*computer_);
    const Game::Character next = computer_->NextUser();
    if (isTaken || (next && next != &manager))
        manager.currentAction = EPlayerActions::PA_None;
    else
        CheckTechHealth();
}

bool PlayerComputerUseState::CheckTechHealth() {
    if (computer_->GetRemainingLifetime() >= computer_->GetLifeTimeDead()) return false;
    if (manager.IsMainPlayer() && IsMakingVideo())
        if (TMonitor* monitor = FindMonitor(true)) monitor->DisableUI();
    Leave(manager.IsMainPlayer() ? Way::Pause : Way::Cancel);
    return true;
}

// ---------------------------------------------------------------- getting up

void PlayerComputerUseState::OnExitState() {
    if (isSeated_) manager.GetObject().SetPosition(stand_.position);
    if (chair_) chair_->DrawUp(stand_.position, 0, 0);
    BaseHouseState::OnExitState();
    if (computer_) {
        if (isSeated_) computer_->isBeingUsed = false;
        computer_->RemoveFromQueue(manager);
    }
    for (const char* pose : {"tired", "sleepy", "normal", "boost", "sit"}) manager.AnimatorResetTrigger(pose);
    if (headphones_) headphones_->Remove();
    const Ref<Engine> engine = Engine::Get();
    if (manager.IsMainPlayer() && isSeated_) {
        if (std::exchange(Errands::Get().openStore, false) ||
            (IsMakingVideo() && std::exchange(Errands::Get().openVideoEditor, false)))
            if (TMonitor* monitor = computer_ ? FindMonitor(true) : nullptr) monitor->DisableUI();
    }
    if (manager.IsMainPlayer() && engine->vidstar && engine->vidstar->futureFriendChat)
        engine->vidstar->futureFriendChat->Save();
    if (filmsItself_ && Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    if (const Ref<BoxPresent>& box = Game::instance->box;
        IsUnboxing(tempVideoMaker) && box && box->goUnboxing)
        Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(box->goUnboxing, nullptr));
    tempVideoMaker = nullptr;
    if (manager.currentAI) manager.currentAI->forceMove = true;
    if (manager.IsMainPlayer() || Game::instance->player.empty()) return;
    // The player wanted to answer comments meanwhile.
    const Game::Character main = Game::instance->player.front();
    for (const PlayerStateManager::Order& order : main->actionQueue)
        if (order->order == OA_ResponseComents) return main->ResumAction(order->id);
}
