// The player's orders as a column of boxes: at the bottom the one being carried out. Boxes come and go one
// after the other.
#pragma once
#include <cstdint>
#include <deque>
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class OrderQueue;
class PlayerStateManager;
class UIGameBoxAction;
namespace platform {
class Panel;
}

class UIGameActions : public platform::Component {
public:
    using Order = std::shared_ptr<OrderQueue>;

    void SelectNewPlayer();  // shows the orders of the player's character, from now on
    int GetNumOrdersInQueue() const { return int(visible_.size()); }

    void OnOrderQueued(const Order& order);
    void OnOrderEnded(const Order& order);
    void OnOrderCancelled(int id);
    void OnOrderPaused() { mustReorder_ = true; }
    void OnOrderResumed(std::int64_t) { mustReorder_ = true; }

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panel;
    platform::Ref<platform::Panel> back;                    // as high as the column
    std::vector<platform::Ref<UIGameBoxAction>> boxAction;  // as many as there are places

    void Awake() override;
    void LateUpdate() override;

private:
    bool IsSomethingMoving() const;
    void PlaceBoxes();
    void KeepGamepadOnABox();
    void BringNext();
    void SendAwayNext();
    void ReorderQueue();  // the character carries its orders out as the boxes stand

    bool initialized_ = false, mustReorder_ = false;
    platform::Ref<PlayerStateManager> activePlayer_;
    std::deque<Order> waiting_;              // for a box
    std::deque<int> leaving_;                // numbers of orders whose boxes go
    std::vector<UIGameBoxAction*> visible_;  // from the bottom
    std::vector<platform::Subscription> heard_;
};
