// The queue of a character: taking orders in, pausing, cancelling and ending them. See PlayerStateManager.h.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/tables/Collaborator_contract.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using enum EOrderActions;

namespace {

constexpr int current = -1;  // the id that stands for the order being carried out

bool IsOneOf(EOrderActions kind, std::initializer_list<EOrderActions> kinds) {
    return std::find(kinds.begin(), kinds.end(), kind) != kinds.end();
}

// Brings the player's Vidstar or a teammate home after their order outside the house was cancelled. But a
// teammate on holiday stays away.
void ComeHome(const PlayerStateManager& character) {
    const Ref<Game>& game = Game::instance;
    if (!game) return;
    if (character.IsMainPlayer()) return game->OnJobFinished(0);
    const auto contract = Engine::Get()->collaborators->GetContract(character.vidstarID);
    if (!contract || !Loader::IsInHouse()) return;
    if (contract->Is_on_vacation)
        character.vidstar->setAction(VidstarAction::Resting);
    else
        game->OnJobFinished(game->GetIndexOfPlayer(&character));
}

}  // namespace

// ---------------------------------------------------------------- looking at the queue

PlayerStateManager::Order PlayerStateManager::FindOrder(int id) const {
    for (const Order& order : actionQueue)
        if (order->id == id) return order;
    return nullptr;
}

PlayerStateManager::Order PlayerStateManager::FindPaused(EOrderActions kind) const {
    for (const Order& order : actionQueue)
        if (order->order == kind && !order->isActive) return order;
    return nullptr;
}

bool PlayerStateManager::GoesOnWith(EOrderActions kind) const {
    return OrderKind::Of(kind).Has(OrderKind::Resumes) && FindPaused(kind);
}

void PlayerStateManager::HoldQueue(bool holds) {
    heldUpTo_ = holds ? orderId : 0;
}

bool PlayerStateManager::IsDue(const Order& order) const {
    return order->isActive && order->id > heldUpTo_;
}

bool PlayerStateManager::HasOrders() const {
    return currentOrder != OA_None ||
           std::ranges::any_of(actionQueue, [this](const Order& order) { return IsDue(order); });
}

bool PlayerStateManager::IsDone(const OrderQueue& order) const {
    return currentOrder != OA_None && !IsOneOf(currentOrder, {OA_CreateVideo, OA_WaitVideo}) &&
           currentOrderQueue.get() == &order && currentAction == EPlayerActions::PA_None;
}

PlayerStateManager::Order PlayerStateManager::NextOrder() const {
    // An order that is done stays the current one until the character stands still.
    const bool isBusy = currentOrder != OA_None && !(currentOrderQueue && IsDone(*currentOrderQueue));
    const auto next = std::ranges::find_if(
        actionQueue, [this](const Order& order) { return IsDue(order) && !IsDone(*order); });
    return isBusy || next == actionQueue.end() ? nullptr : *next;
}

void PlayerStateManager::EndIfDone() {
    if (currentOrderQueue && IsDone(*currentOrderQueue)) Finish();
}

bool PlayerStateManager::QueueContainsAction(EOrderActions kind) const {
    return std::any_of(actionQueue.begin(), actionQueue.end(),
                       [kind](const Order& order) { return order->order == kind; });
}

bool PlayerStateManager::IsOrderEnqueued(EOrderActions kind) const {
    return currentOrder == kind || QueueContainsAction(kind);
}

PlayerStateManager::Order PlayerStateManager::getVideoCreateActionQueue(int& index) const {
    for (index = 0; index < int(actionQueue.size()); ++index)
        if (actionQueue[index]->order == OA_CreateVideo) return actionQueue[index];
    index = -1;
    return nullptr;
}

// ---------------------------------------------------------------- taking orders in

bool PlayerStateManager::EnqueueAction(const Order& order) {
    const EOrderActions kind = order->order;
    if (kind == OA_Mobile) {
        Ui::ShowScreen(EPopup::Mobile);
        return false;
    }
    if (kind == OA_Collection) {
        OpenCollection(*order);
        return false;
    }
    if (const Refusal refusal = WhyNotTake(*order)) {
        Explain(refusal);
        return false;
    }
    if (order->isActive && GoesOnWith(kind)) {
        ResumAction(FindPaused(kind));
        return true;
    }
    if (currentOrderQueue && currentOrderQueue->order == OA_WalkTo) {
        if (kind == OA_WalkTo) {  // the star walks to the new point at once
            RemoveOrderFromQueue(FindOrder(currentOrderQueue->id));
            Take(order);
            GoOnAs(EPlayerStates::PS_Idle, EPlayerActions::PA_Goto);
            didUpdateGoToPosition = true;
            return false;
        }
        CancelCurrentAction();
    }
    if (kind == OA_WalkTo)  // a new walk replaces a waiting one
        std::erase_if(actionQueue, [](const Order& other) { return other->order == OA_WalkTo; });
    order->id = ++orderId;
    actionQueue.push_back(order);
    event_OrdererQueued.Raise(order);
    return true;
}

void PlayerStateManager::CheckQueue() {
    if (currentOrder != OA_None) return;
    OfferUnfinishedWork();
    GoOnAfterEvent();
    VideoOrder::TakeUpWhatWaits(*this);
    const Ref<Engine> engine = Engine::Get();
    const bool waitsForComputer =
        engine && engine->vidstar && engine->vidstar->action() == VidstarAction::WaitingForPC;
    if (actionQueue.empty() && !(Game::instance && Game::instance->place) && !waitsForComputer)
        return CheckIdle();
    if (currentStateEnum != EPlayerStates::PS_Idle && currentStateEnum != EPlayerStates::PS_Butaca) return;
    const Order order = NextOrder();
    if (!order) return CheckIdle();
    if (IsMainPlayer() && (AI_Mom::SpeaksFirst() || AI_Talk::IsComing())) return;

    timeIdle = 0;
    Take(order);
    Begin(order);
    if (!currentOrderQueue) return;  // the order couldn't begin, or is done already
    targetPlayer = currentOrderQueue->targetPlayer;
    playerIsActive = currentOrderQueue->playerIsActive;
}

void PlayerStateManager::BeginAnew() {
    const Order order = currentOrderQueue;
    Begin(order);
}

// ---------------------------------------------------------------- what the character does now

void PlayerStateManager::Take(Order order) {
    kind_ = order ? order->order : OA_None;
    order_ = std::move(order);
}

OrderQueue& PlayerStateManager::BeginNow(OrderQueue order, EPlayerStates state, EPlayerActions action) {
    if (order.order != OA_None) kind_ = order.order;
    order_ = std::make_shared<OrderQueue>(std::move(order));
    GoOnAs(state, action);
    return *order_;
}

OrderQueue& PlayerStateManager::JoinIn(PlayerStateManager& leader, const Ref<TObject>& thing,
                                       EPlayerStates state, EPlayerActions action) {
    targetPlayer = leader;
    playerIsActive = false;
    return BeginNow({OA_None, leader, thing}, state, action);
}

void PlayerStateManager::GoOnAs(EPlayerStates state, EPlayerActions action) {
    order_->wantedState = state;
    action_ = action;
}

void PlayerStateManager::EndAction() {
    action_ = EPlayerActions::PA_None;
}

void PlayerStateManager::EndAction(EPlayerActions own) {
    if (action_ == own) EndAction();
}

// ---------------------------------------------------------------- ending orders

void PlayerStateManager::RemoveOrderFromQueue(const Order& order) {
    if (!order) return;
    GiveBackInstrument(order->targetObject);
    if (order->order == OA_Eat) autoEat = false;  // the player chooses the next meal again
    std::erase(actionQueue, order);
}

void PlayerStateManager::Finish() {
    const Order done = currentOrderQueue;
    RemoveOrderFromQueue(done);
    Take(nullptr);
    event_OrdererEnded.Raise(done);
}

void PlayerStateManager::CheckEndOfOrder() {
    if (isFriend || currentAction != EPlayerActions::PA_None || currentOrder == OA_None ||
        currentOrder == OA_WaitVideo || !currentState->IsBodyAtRest("idle"))
        return;
    if (currentOrder != OA_CreateVideo) return Finish();
    // The star first leaves the desk, because an older film may be next, and only on arriving does the star
    // see that the desk's computer is still busy with the last video.
    if (currentStateEnum != EPlayerStates::PS_ComputerUse) GoOnWithVideo();
}

void PlayerStateManager::TriggerOrderCancelled(int id) {
    event_OrderCancelled.Raise(id);
}

void PlayerStateManager::PauseCurrentAction(int id) {
    if (id != current && !(currentOrderQueue && currentOrderQueue->id == id)) {
        const Order order = FindOrder(id);
        if (!order || !order->isActive) return;
        order->isActive = false;
        event_OrderPaused.Raise();
        return;
    }
    if (currentOrderQueue) {
        if (!currentOrderQueue->isActive) return;
        currentOrderQueue->isActive = false;
    }
    kind_ = OA_None;
    EndAction();
    if (vidstar) {
        vidstar->setAction(VidstarAction::Idle);
        vidstar->nextAction = VidstarAction::Idle;
    }
    LeaveVideo(false);
    event_OrderPaused.Raise();
}

void PlayerStateManager::ResumAction(int id) {
    const Order order = currentOrderQueue && currentOrderQueue->id == id ? currentOrderQueue : FindOrder(id);
    if (!order) return;
    order->isActive = true;
    order->waitsForEvent = false;
    VideoOrder::ForgetPlace(*order);
    event_OrderResumed.Raise(vidstarID);
}

void PlayerStateManager::ResumAction(const Order& order) {
    if (order) ResumAction(order->id);
}

void PlayerStateManager::CancelCurrentAction(int id) {
    if (id == current && currentOrderQueue && !currentOrderQueue->isActive)
        order_ = nullptr;  // a paused order isn't what the character is doing
    if (id == current || (currentOrderQueue && currentOrderQueue->id == id)) {
        if (currentOrder == OA_CreateVideo || currentOrder == OA_Shop) LeaveVideo(true);
        if (currentStateEnum == EPlayerStates::PS_ExitHouse) {
            AnimatorResetTrigger("freezer_in");
            AnimatorResetTrigger("freezer_out");
            const Animator* root = root_animator_player();
            if (root && root->GetState().IsTagged("freezer_eat")) AnimatorSetTrigger("freezer_out");
        }
        if (currentStateEnum == EPlayerStates::PS_PlayMusic ||
            currentStateEnum == EPlayerStates::PS_PlayMusicAuto)
            currentObject = nullptr;
        if (currentOrderQueue) id = currentOrderQueue->id;
        kind_ = OA_None;
        EndAction();
        if (vidstar) vidstar->setAction(VidstarAction::Idle);
        order_ = nullptr;
        GiveBackInstrument(currentObject);
        if (!GetObject().IsActiveSelf()) ComeHome(*this);
    }
    if (id == current) return;
    if (const Order order = FindOrder(id)) {
        if (order->order == OA_CreateVideo) hasDoneVlog = false;
        if (IsOneOf(order->order, {OA_GoParty, OA_PartyInvite})) Engine::Get()->eventController->CallOff();
        RemoveOrderFromQueue(order);
    }
    event_OrderCancelled.Raise(id);
}

void PlayerStateManager::CancelAllOrders() {
    CancelCurrentAction();
    for (const Order& order : std::vector(actionQueue)) CancelCurrentAction(order->id);
}

void PlayerStateManager::CancelAllButWaiting() {
    CancelCurrentAction();
    for (const Order& order : std::vector(actionQueue))
        if (!order->waitsForEvent) CancelCurrentAction(order->id);
}

void PlayerStateManager::MakeRoom(std::initializer_list<EOrderActions> staying) {
    constexpr std::size_t most = 2;
    if (actionQueue.size() <= most) return;
    const std::vector<Order> orders = actionQueue;
    for (const Order& order : orders) {
        // An invitation to film elsewhere needs no place meanwhile, because it is repeated.
        const bool goesOn = order->waitsForEvent && OrderKind::Of(order->order).whenLeft == OrderKind::GoesOn;
        if (!goesOn && !IsOneOf(order->order, staying)) CancelCurrentAction(order->id);
    }
    // Work that goes on after the event leaves only as far as its place is needed, the last ordered first.
    for (const Order& order : orders | std::views::reverse)
        if (actionQueue.size() > most && order->waitsForEvent && !IsOneOf(order->order, staying))
            CancelCurrentAction(order->id);
}

void PlayerStateManager::PauseAllOrders_CancelOthers() {
    EndIfDone();
    const auto stop = [this](const Order& order, int id) {
        if (OrderKind::Of(order->order).whenStopped == OrderKind::Paused)
            PauseCurrentAction(id);
        else
            CancelCurrentAction(id);
    };
    if (currentOrderQueue) stop(currentOrderQueue, current);
    for (const Order& order : std::vector(actionQueue))
        if (!order->waitsForEvent) stop(order, order->id);
}
