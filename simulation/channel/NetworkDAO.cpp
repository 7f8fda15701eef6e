#include "simulation/channel/NetworkDAO.h"

#include "platform/core/Unbuilt.h"

const std::vector<const DAO::Network*>& NetworkDAO::GetNetworks() {
    UNBUILT;
    static std::vector<const DAO::Network*> none;
    return none;
}
DAO::Link<const DAO::Network> NetworkDAO::GetNetwork(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<const DAO::Network> NetworkDAO::GetNetwork(const DAO::Channel& channel) {
    return UNBUILT;
}
DAO::Link<const DAO::Network> NetworkDAO::FindBestNetwork(std::int64_t subs) {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> NetworkDAO::GetNetworkSprite(const DAO::Network* network) {
    return UNBUILT;
}
DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkChannel(std::int64_t id_channel) {
    return UNBUILT;
}
DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkChannelEvenIfBanned(std::int64_t id_network,
                                                                       std::int64_t id_channel) {
    return UNBUILT;
}
NetworkDAO::Members NetworkDAO::GetAllNetworkUsers() {
    return UNBUILT;
}
NetworkDAO::Members NetworkDAO::GetNetworkMembers(std::int64_t id_network) {
    return UNBUILT;
}
DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkStats(std::int64_t id_network) {
    return UNBUILT;
}
bool NetworkDAO::ImInAnyNetwork(std::int64_t id_channel) {
    return UNBUILT;
}
bool NetworkDAO::ImInTheBestNetwork(std::int64_t id_channel) {
    return UNBUILT;
}
void NetworkDAO::JoinNetwork(std::int64_t id_vidstar, std::int64_t id_channel, std::int64_t id_network,
                             const OnNetworkJoined& callback) {
    UNBUILT;
}
void NetworkDAO::JoinNetwork(DAO::Network_user* current, std::int64_t id_channel, std::int64_t id_vidstar,
                             std::int64_t id_network, const OnNetworkJoined& callback) {
    UNBUILT;
}
void NetworkDAO::InternalJoinNetwork(std::int64_t id_channel, std::int64_t id_vidstar,
                                     std::int64_t id_network) {
    UNBUILT;
}
void NetworkDAO::banned(DAO::Network_user& member, const DAO::Network& network) {
    UNBUILT;
}
void NetworkDAO::DeleteBanneds() {
    UNBUILT;
}
void NetworkDAO::ResetMonthlyStats() {
    UNBUILT;
}
DAO::Link<DAO::Network_user> NetworkDAO::UpdateNetworkMemberStats(std::int64_t id_channel, std::int64_t views,
                                                                  std::int64_t subs, float money) {
    return UNBUILT;
}
void NetworkDAO::SaveOtherNetworkChanges(const Members& members) {
    UNBUILT;
}
int NetworkDAO::NetworkCondition(const DAO::Network* network) {
    return UNBUILT;
}
std::string NetworkDAO::getTitle(const DAO::Network& network) {
    return UNBUILT;
}
std::string NetworkDAO::getDesc(const DAO::Network& network) {
    return UNBUILT;
}
std::string NetworkDAO::getProgress(const DAO::Network& network) {
    return UNBUILT;
}
bool NetworkDAO::isCompleted(const DAO::Network_user& member) {
    return UNBUILT;
}
std::int64_t NetworkDAO::CalcularMulta(const DAO::Video* video) {
    return UNBUILT;
}
