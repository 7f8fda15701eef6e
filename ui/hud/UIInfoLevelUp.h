// The button that says that a new level was reached.
#pragma once
#include "platform/scene/Component.h"

class UIInfoLevelUp : public platform::Component {
public:
    void OpenNotification();
    void CloseNotification();
    void NotificationClicked();

    void Start() override;
};
