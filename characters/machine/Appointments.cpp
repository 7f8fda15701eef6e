#include "characters/machine/Appointments.h"

#include <algorithm>
#include <array>

#include "characters/machine/OrderQueue.h"

bool KeepsOthersWaiting(const OrderQueue& order) {
    using enum EOrderActions;
    constexpr std::array appointments{OA_GoParty, OA_PartyInvite, OA_ClothingPreparty, OA_GoExam, OA_Move};
    return order.isActive && (order.playerIsActive || std::ranges::count(appointments, order.order) > 0);
}
