// One video network in the list.
#pragma once
#include <functional>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
namespace DAO {
struct Channel;
struct Network;
struct Network_user;
}  // namespace DAO

class UIBoxNetwork : public platform::Component {
public:
    using OnNetworkJoined = std::function<void()>;
    using Hint = platform::Ref<platform::SceneObject>;

    void Fill(const DAO::Network& net, DAO::Channel& channel, DAO::Network_user* netuser,
              OnNetworkJoined callback, Hint panelListJoinButton, Hint panelListViewNetworkButton);
    void OnEntrando();
    void OnSaliendo();
    void OnJoinButton();

    DAO::Link<const DAO::Network> net;
    DAO::Link<DAO::Channel> channel;
    DAO::Link<DAO::Network_user> netuser;  // of this network, even if it threw the channel out
    bool banned = false;
};
