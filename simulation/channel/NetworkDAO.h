// Video networks: partners that pay better and want something every month.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Channel;
struct Network;
struct Network_user;
struct Video;
}  // namespace DAO

class NetworkDAO {
public:
    using Members = std::vector<DAO::Network_user*>;
    using OnNetworkJoined = std::function<void()>;
    static constexpr int days_banned_time = 30;

    static bool AreNetworksOpen();  // to the player: from the fourth house on
    static const std::vector<const DAO::Network*>& GetNetworks();
    static DAO::Link<const DAO::Network> GetNetwork(std::int64_t id);
    static DAO::Link<const DAO::Network> GetNetwork(const DAO::Channel& channel);
    static DAO::Link<const DAO::Network> FindBestNetwork(std::int64_t subs);
    static std::string GetNetworkName(const DAO::Network* network);  // empty for none
    static std::shared_ptr<platform::Picture> GetNetworkSprite(const DAO::Network* network);

    static DAO::Link<DAO::Network_user> GetNetworkChannel(
        std::int64_t id_channel);  // the membership that counts
    static DAO::Link<DAO::Network_user> GetNetworkChannelEvenIfBanned(std::int64_t id_network,
                                                                      std::int64_t id_channel);
    static Members GetAllNetworkUsers();
    static Members GetNetworkMembers(std::int64_t id_network);  // most views this month first
    static DAO::Link<DAO::Network_user> GetNetworkStats(
        std::int64_t id_network);  // sums, in a row that isn't saved
    static bool ImInAnyNetwork(std::int64_t id_channel);
    static bool ImInTheBestNetwork(std::int64_t id_channel);

    // Asks the player first; others join at once.
    static void JoinNetwork(std::int64_t id_vidstar, std::int64_t id_channel, std::int64_t id_network,
                            const OnNetworkJoined& callback);
    static void JoinNetwork(DAO::Network_user* current, std::int64_t id_channel, std::int64_t id_vidstar,
                            std::int64_t id_network, const OnNetworkJoined& callback);
    static void LeaveNetwork(const DAO::Network_user& member,
                             const std::function<void()>& left);  // asks, too
    static void InternalJoinNetwork(std::int64_t id_channel, std::int64_t id_vidstar,
                                    std::int64_t id_network);
    static void banned(DAO::Network_user& member, const DAO::Network& network);
    static void DeleteBanneds();
    static void ResetMonthlyStats();
    static DAO::Link<DAO::Network_user> UpdateNetworkMemberStats(std::int64_t id_channel, std::int64_t views,
                                                                 std::int64_t subs, float money);

    // This month's goal: 0 views, 1 events, 2 commissions.
    static int NetworkCondition(const DAO::Network* network);
    static bool WishesEvents(const DAO::Network_user& member);  // this month, from its board
    static std::string getTitle(const DAO::Network& network);
    static std::string getDesc(const DAO::Network& network);
    static std::string getProgress(const DAO::Network& network);
    static bool isCompleted(const DAO::Network_user& member);
    static bool IsOnTrial(const DAO::Network_user& member);  // nobody minds a goal that is missed this month

    static std::int64_t CalcularMulta(const DAO::Video* video);  // the fine for a copyright strike
};
