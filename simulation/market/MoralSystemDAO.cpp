#include "simulation/market/MoralSystemDAO.h"

#include "data/tables/ChannelQueries.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Moral_system_data.h"

DAO::Link<const DAO::Moral_system_data> MoralSystemDAO::GetMoralDecreaseRange(Type type,
                                                                              std::int64_t channelSubs) {
    return DAO::MoodLossOf(platform::NameOf(type), channelSubs);
}

DAO::Link<const DAO::Moral_system_actions_data> MoralSystemDAO::GetMoralAction(Type type, Action action,
                                                                               std::int64_t channelSubs) {
    return DAO::MoodGainOf(platform::NameOf(type), platform::NameOf(action), channelSubs);
}
