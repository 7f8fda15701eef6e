#include "ui/hud/actions/UIGameActions.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Panel.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIGameActions, panel, back, boxAction)

void UIGameActions::Awake() {
    for (const auto& box : boxAction) box->Disable();
    Listen(Game::eventLoadingCompleted, [this] {
        if (!Loader::Here().isCeremony) SelectNewPlayer();
    });
}

// ---- Choosing the person whose orders are shown

void UIGameActions::SelectNewPlayer() {
    heard_.clear();
    initialized_ = false;
    waiting_.clear();
    leaving_.clear();
    for (const auto& box : boxAction) box->Disable();
    activePlayer_ = HudRules::Player();
    if (!activePlayer_) return;

    PlayerStateManager& player = *activePlayer_;
    heard_.push_back(player.event_OrdererQueued.Subscribe([this](Order order) { OnOrderQueued(order); }));
    heard_.push_back(player.event_OrdererEnded.Subscribe([this](Order order) { OnOrderEnded(order); }));
    heard_.push_back(player.event_OrderCancelled.Subscribe([this](int id) { OnOrderCancelled(id); }));
    heard_.push_back(player.event_OrderPaused.Subscribe([this] { OnOrderPaused(); }));
    heard_.push_back(player.event_OrderResumed.Subscribe([this](std::int64_t id) { OnOrderResumed(id); }));

    if (player.currentOrderQueue) OnOrderQueued(player.currentOrderQueue);
    for (const Order& order : player.actionQueue) OnOrderQueued(order);
    initialized_ = true;
}

// ---- Hearing of new and finished orders

void UIGameActions::OnOrderQueued(const Order& order) {
    if (!order || order->order == EOrderActions::OA_WalkTo) return;
    const bool isKnown = std::find(waiting_.begin(), waiting_.end(), order) != waiting_.end() ||
                         std::any_of(boxAction.begin(), boxAction.end(),
                                     [&](const auto& box) { return box->index == order->id; });
    if (!isKnown) waiting_.push_back(order);
}
void UIGameActions::OnOrderEnded(const Order& order) {
    if (order) OnOrderCancelled(order->id);
}
void UIGameActions::OnOrderCancelled(int id) {
    if (std::find(leaving_.begin(), leaving_.end(), id) != leaving_.end()) return;
    leaving_.push_back(id);
    std::erase_if(waiting_, [id](const Order& order) { return order->id == id; });
}

// ---- The boxes, one for each order

bool UIGameActions::IsSomethingMoving() const {
    return std::any_of(boxAction.begin(), boxAction.end(), [](const auto& box) { return box->IsMoving(); });
}

void UIGameActions::LateUpdate() {
    if (!HudRules::OpenGame()) return;
    visible_.clear();
    for (const auto& box : boxAction)
        if (!box->IsFree()) visible_.push_back(box.Get());
    // Boxes of paused orders stand above the others.
    std::stable_sort(visible_.begin(), visible_.end(),
                     [](const UIGameBoxAction* a, const UIGameBoxAction* b) {
                         if (a->IsPaused() != b->IsPaused()) return b->IsPaused();
                         return a->GetSlot() < b->GetSlot();
                     });
    back->alpha = visible_.empty() ? 0 : 1;
    back->height = UIGameBoxAction::step * float(visible_.size()) + 6;
    if (IsSomethingMoving()) return;
    PlaceBoxes();
    KeepGamepadOnABox();
    if (std::exchange(mustReorder_, false)) ReorderQueue();
    if (initialized_ && activePlayer_ && !IsSomethingMoving()) {  // there is no player between two scenes
        BringNext();
        SendAwayNext();
    }
}

void UIGameActions::PlaceBoxes() {
    for (int slot = 0; slot < int(visible_.size()); ++slot) visible_[std::size_t(slot)]->SetSlot(slot);
}

void UIGameActions::KeepGamepadOnABox() {
    const auto& navigator = GamepadGUIController::instance;
    if (!navigator || !navigator->IsPanelActive(panel.Get())) return;
    visible_.empty() ? navigator->EndPanel(panel.Get()) : navigator->ResetPanel();
}

void UIGameActions::BringNext() {
    const auto free =
        std::find_if(boxAction.begin(), boxAction.end(), [](const auto& box) { return box->IsFree(); });
    if (free == boxAction.end() || waiting_.empty()) return;
    const Order order = waiting_.front();
    waiting_.pop_front();
    (*free)->Show(order, int(visible_.size()));
}

void UIGameActions::SendAwayNext() {
    if (leaving_.empty()) return;
    const int id = leaving_.front();
    leaving_.pop_front();
    for (const auto& box : boxAction)
        if (box->index == id && !box->IsFree()) box->Leave();
}

// Sorts the person's orders in the same way as their boxes. Orders without a box come last.
void UIGameActions::ReorderQueue() {
    if (visible_.empty() || !activePlayer_) return;
    const auto placeOf = [this](const Order& order) {
        const auto at = std::find_if(visible_.begin(), visible_.end(),
                                     [&](const UIGameBoxAction* box) { return box->index == order->id; });
        return at - visible_.begin();
    };
    std::stable_sort(activePlayer_->actionQueue.begin(), activePlayer_->actionQueue.end(),
                     [&](const Order& a, const Order& b) { return placeOf(a) < placeOf(b); });
}
