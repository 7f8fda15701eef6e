#include "characters/machine/Appointments.h"

#include <algorithm>

#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"

using enum EOrderActions;

bool LeadsToEvening(EOrderActions order) {
    return OrderKind::Of(order).Has(OrderKind::ToEvening);
}

bool IsCalledToEvening(const PlayerStateManager& star) {
    return std::ranges::any_of(star.actionQueue,
                               [](const auto& order) { return LeadsToEvening(order->order); });
}

bool KeepsOthersWaiting(const OrderQueue& order) {
    const EOrderActions kind = order.order;
    return order.isActive &&
           (order.playerIsActive || LeadsToEvening(kind) || kind == OA_GoExam || kind == OA_Move);
}

bool IsExpectedSomewhere(float withinDays) {
    const Engine& engine = *Engine::Get();
    const float then = engine.current_day + withinDays;
    const auto isBookedBefore = [then](const DAO::Event* one) { return one->Payed == 1 && one->Day < then; };
    return std::ranges::any_of(engine.events->incomingEvents, isBookedBefore) || ExamDAO::IsDue(then) ||
           engine.eventController->LeftHalfway();
}
