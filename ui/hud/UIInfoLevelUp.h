// The button beside the player's face that says that a new level was reached. UIController shows and hides
// it.
#pragma once
#include "platform/scene/Component.h"

class UIInfoLevelUp : public platform::Component {
public:
    void NotificationClicked();

    void Awake() override;
    void OnEnable() override;
};
