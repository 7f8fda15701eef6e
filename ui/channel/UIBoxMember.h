// One member of the player's video network. A click opens their profile.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Counter;
class Label;
class Portrait;
}  // namespace platform
namespace DAO {
struct Network_user;
}
class VidstarController;

class UIBoxMember : public platform::Component {
public:
    void Awake() override;
    void Fill(int num, const DAO::Network_user& user);
    void ButtonVerPerfil();

    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Label> number, nombre, channelName;
    platform::Ref<platform::Counter> numViews, numSubs;
    platform::Ref<platform::Portrait> avatar;
};
