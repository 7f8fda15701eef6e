// What a video network pays and what it wants. A template leaves out what it doesn't show.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Tag;
}  // namespace platform
namespace DAO {
struct Network;
struct Network_user;
}  // namespace DAO

class NetworkFacts : public platform::Component {
public:
    // With a member, its goals tell how far that one is.
    void Fill(const DAO::Network& network, const DAO::Network_user* member = nullptr);
    static std::string TextForNone();  // what a channel reads that is in no network

    // ---- Set by its template.
    platform::Ref<platform::Image> icon;
    platform::Ref<platform::Label> title;
    platform::Ref<platform::Tag> cpm, strike_protection, cond_views, cond_events, cond_encargos, cond_subs;
    bool onlyThisMonth = false;  // of the goals, the one that counts now
};
