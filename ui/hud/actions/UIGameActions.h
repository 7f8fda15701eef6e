// The player's orders as a column of boxes: at the bottom the one being carried out.
#pragma once
#include <cstdint>
#include <memory>

#include "platform/scene/Component.h"

class OrderQueue;

class UIGameActions : public platform::Component {
public:
    void SelectNewPlayer();  // shows the orders of the player's character, from now on
    int GetNumOrdersInQueue() const;
    int GetVisibleCount() const;
    void EnableFX(bool enable);

    void OnOrderQueued(const std::shared_ptr<OrderQueue>& order);
    void OnOrderEnded(const std::shared_ptr<OrderQueue>& order);
    void OnOrderCancelled(int id);
    void OnOrderPaused();
    void OnOrderResumed(std::int64_t id);

    void Awake() override;
    void LateUpdate() override;
};
