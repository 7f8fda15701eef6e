// Marks the item of a panel that a gamepad begins at.
#pragma once

#include "platform/scene/Component.h"

class FirstSelected : public platform::Component {
public:
    bool IsValid = true;
    void OnEnable() override;
};
