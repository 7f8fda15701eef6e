// One channel in a ranking. A click opens its owner's profile. A template leaves out what it doesn't show.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Counter;
class Icon;
class Image;
class Label;
class Portrait;
}  // namespace platform
namespace DAO {
struct Channel;
}
class VidstarController;

class UIBoxRanking : public platform::Component {
public:
    void Awake() override;
    void Init(int num, const DAO::Channel& channel, int lastPlace = 0);  // 0: it was never seen before
    void ButtonVerPerfil();
    void ButtonAddSocial();

    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Label> number, nombre, nombreCanal;
    platform::Ref<platform::Label> level;  // without it, the level stands behind the name
    platform::Ref<platform::Counter> numViews, numSubs;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::Icon> arrow;
    platform::Ref<platform::Image> channelTypeIcon, networkIcon;
    platform::Ref<platform::Icon> noNetwork;
    platform::Ref<platform::Button> followButton;
    bool isNarrow = false;  // short numbers

private:
    void ShowFollowButton();
};
