#include "characters/machine/Appointments.h"

#include <algorithm>
#include <array>

#include "characters/machine/OrderQueue.h"
#include "data/tables/Event.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"

bool KeepsOthersWaiting(const OrderQueue& order) {
    using enum EOrderActions;
    constexpr std::array appointments{OA_GoParty, OA_PartyInvite, OA_ClothingPreparty, OA_GoExam, OA_Move};
    return order.isActive && (order.playerIsActive || std::ranges::count(appointments, order.order) > 0);
}

bool IsExpectedSomewhere(float withinDays) {
    const Engine& engine = *Engine::Get();
    const float then = engine.current_day + withinDays;
    const auto isBookedBefore = [then](const DAO::Event* one) { return one->Payed == 1 && one->Day < then; };
    return std::ranges::any_of(engine.events->incomingEvents, isBookedBefore) || ExamDAO::IsDue(then) ||
           engine.eventController->LeftHalfway();
}
