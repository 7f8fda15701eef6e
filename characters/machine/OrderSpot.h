// Where somebody has to be for their order.
#pragma once
#include <optional>

#include "platform/core/Math.h"

class OrderQueue;
class PlayerStateManager;

// None: right where one stands.
std::optional<platform::vec3> FindSpot(const PlayerStateManager& character, const OrderQueue& order);
