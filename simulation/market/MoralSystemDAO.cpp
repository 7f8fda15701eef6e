#include "simulation/market/MoralSystemDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<const DAO::Moral_system_data> MoralSystemDAO::GetMoralDecreaseRange(Type type,
                                                                              std::int64_t channelSubs) {
    return UNBUILT;
}
DAO::Link<const DAO::Moral_system_actions_data> MoralSystemDAO::GetMoralAction(Type type, Action action,
                                                                               std::int64_t channelSubs) {
    return UNBUILT;
}
