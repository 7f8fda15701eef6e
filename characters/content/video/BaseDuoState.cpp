#include "characters/content/video/BaseDuoState.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/TObject.h"

using namespace platform;

void BaseDuoState::OnEnterState() {
    BaseHouseState::OnEnterState();
    started = usesThing_ = isReady_ = hasCalled_ = false;
    targetPlayer = manager.targetPlayer;
    IAmActive = manager.playerIsActive;
    if (!tObject || !targetPlayer || !GetOwnSpot()) return VideoOrder::GiveWay(manager, false);
    tObject->AddToUseQueue(manager);
    if (!TakeTurn() || !MayUse()) return;
    usesThing_ = tObject->isBeingUsed = true;
    manager.AnimatorSetBool("isActive", IAmActive);
}

// If a third person was first, only the player's Vidstar may take the thing, but not from anybody in an
// automatic state, such as a teammate at work. The order of the person who loses the thing is paused.
bool BaseDuoState::TakeTurn() {
    PlayerStateManager* const first = VideoOrder::FirstWaiter(manager, *tObject);
    if (!first || first == targetPlayer.Get()) return true;
    if (!manager.IsMainPlayer() || IsAuto(first->currentStateEnum))
        return VideoOrder::GiveWay(manager, true), false;
    first->PauseCurrentAction();
    return true;
}

void BaseDuoState::DoItWithMe() {
    targetPlayer->CancelCurrentAction();
    OrderQueue& order = targetPlayer->JoinIn(manager, tObject, duo_.state, duo_.action);
    if (const auto& own = manager.currentOrderQueue) {
        order.targetObjectExtra = own->targetObjectExtra;
        order.cocinaStatedata = own->cocinaStatedata;
        order.modaStatedata = own->modaStatedata;
    }
    hasCalled_ = true;
}

void BaseDuoState::OnUpdate() {
    const SceneObject* const spot = tObject ? GetOwnSpot() : nullptr;
    const bool isAlone = !targetPlayer || !targetPlayer->GetObject().IsActive() ||
                         ((started || !IAmActive) && targetPlayer->currentAction != duo_.action);
    if (manager.currentAction == duo_.action && (!spot || isAlone)) {
        // If the partner has only gone home, the order stays: it begins again, and tells the player so.
        const bool willComeBack = targetPlayer && !targetPlayer->IsActive();
        if (IAmActive && !willComeBack) manager.CancelCurrentAction();
        manager.EndAction();
    }
    if (started && spot) KeepPlace();
    if (manager.currentAction != duo_.action) {
        if (HasGotUp()) manager.ChangeState(EPlayerStates::PS_Idle);
        return;
    }
    if (!started) return GetReady(*spot);
    if (!IAmActive || !IsBodyAtRest(duo_.playing)) return;
    webcam_.Show(manager, tObject->GetCameraWebcamController());
    Commit(VidstarAction::Recording);
}

void BaseDuoState::GetReady(const SceneObject& spot) {
    isReady_ = StandAt(spot) && ReadyToStartDuo();
    if (!IAmActive) return;
    if (targetPlayer->currentAction != duo_.action) return DoItWithMe();
    auto* const other = dynamic_cast<BaseDuoState*>(&*targetPlayer->currentState);
    if (!isReady_ || !other || !other->isReady_) return;
    Begin();
    other->Begin();
}
void BaseDuoState::Begin() {
    started = true;
    OnBegin();
    manager.AnimatorSetTrigger(duo_.trigger);
}
void BaseDuoState::KeepPlace() {
    PullTo(*GetOwnSpot(), 10, 10);
}

void BaseDuoState::OnExitState() {
    BaseHouseState::OnExitState();
    webcam_.Hide();
    manager.AnimatorResetTrigger(duo_.trigger);
    if (tObject) {
        if (usesThing_) tObject->isBeingUsed = false;
        tObject->RemoveFromQueue(manager);
    }
    if (!IAmActive) return;
    if (started) VideoOrder::CloseCards();
    if (hasCalled_ && targetPlayer) targetPlayer->EndAction(duo_.action);
}
