// A part of a screen that becomes the gamepad's panel while it is shown.
#pragma once

#include "platform/scene/Component.h"

class PanelInItem : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;
};
