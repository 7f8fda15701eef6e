// Switches its object off where it doesn't belong.
#pragma once

#include "platform/scene/Component.h"

class DisableByPlatform : public platform::Component {
public:
    bool disableForStandalone = false, disableForIos = false, disableForAndroid = false,
         disableForPs4 = false, disableForXboxOne = false, disableForWii = false;
    void Awake() override;
};
