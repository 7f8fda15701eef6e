// Those who follow the player, and the page of one of them.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class VirtualList;
}
class UIMobileFriendBoxInfo;
class VidstarController;

class PhoneFriends : public platform::Component {
public:
    void ShowFriends();
    void ShowInfo(VidstarController& vidstar);
    bool ShowsInfo() const;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> friendListBox, noFriends;
    platform::Ref<platform::VirtualList> friendsContainer;
    platform::Ref<UIMobileFriendBoxInfo> friendInfoBox;
};
