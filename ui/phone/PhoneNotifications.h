// The news that the player has closed, the newest first.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class VirtualList;
}

class PhoneNotifications : public platform::Component {
public:
    void LoadNotifications();

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> notificationsContainer;
    platform::Ref<platform::SceneObject> noNews;
};
