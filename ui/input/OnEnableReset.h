// Lets the gamepad look anew at its panel whenever this object appears.
#pragma once

#include "platform/scene/Component.h"

class OnEnableReset : public platform::Component {
public:
    void OnEnable() override;
};
