// Those who follow the player, and the page of one of them.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
class VirtualList;
}  // namespace platform
class UIMobileFriendBoxInfo;
class VidstarController;

class PhoneFriends : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void ShowFriends();
    void ShowInfo(VidstarController& vidstar);
    bool ShowsInfo() const;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> friendListBox, noFriends;
    platform::Ref<platform::VirtualList> friendsContainer;
    platform::Ref<UIMobileFriendBoxInfo> friendInfoBox;
    platform::Ref<platform::Button> allStars;  // in town
};
