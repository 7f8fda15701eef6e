// What only players with a console, or only those with a PC should see.
#pragma once

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class SwitchVisibilityByPlatform : public platform::Component {
public:
    ENUM_IN_CLASS(PlatformType, int, PC, CONSOLE)
    PlatformType platformToShowAt = PlatformType::CONSOLE;
    void OnGameInputChanged();
    void OnEnable() override;
};
