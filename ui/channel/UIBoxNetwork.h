// One video network in the list: open to the channel, too high for it, closed for a while, or its own.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class Widget;
}  // namespace platform
namespace DAO {
struct Channel;
struct Network;
}  // namespace DAO
class NetworkFacts;

class UIBoxNetwork : public platform::Component {
public:
    using OnNetworkJoined = std::function<void()>;

    void Awake() override;
    void Fill(const DAO::Network& net, const DAO::Channel& channel, OnNetworkJoined callback);
    void OnJoinButton();

    // ---- Set by its template.
    platform::Ref<NetworkFacts> facts;
    platform::Ref<platform::Widget> vanishEffect;  // pale while one can't get in
    platform::Ref<platform::Label> req_subs, banned_text;
    platform::Ref<platform::Button> buttonJoin;

private:
    std::int64_t networkId_ = 0;
    bool isOwn_ = false;
    OnNetworkJoined callback_;
};
