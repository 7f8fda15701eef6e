// What lifts or spoils the mood of the fans, by the size of the channel.
#pragma once
#include <cstdint>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Moral_system_actions_data;
struct Moral_system_data;
}  // namespace DAO

class MoralSystemDAO {
public:
    ENUM_IN_CLASS(Type, int, content, publication, expose)
    ENUM_IN_CLASS(Action, int, encargo, video, repeat, response, talk, evento, selfie_outside,
                  selfie_in_house)

    // How long the wish takes to lose a point.
    static DAO::Link<const DAO::Moral_system_data> GetMoralDecreaseRange(Type type, std::int64_t channelSubs);
    static DAO::Link<const DAO::Moral_system_actions_data> GetMoralAction(Type type, Action action,
                                                                          std::int64_t channelSubs);
};
