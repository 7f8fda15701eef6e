// Beside a Toggle: the player's yes to problem reports. Its row is there only if there is somewhere to send
// them.
#pragma once
#include "platform/scene/Component.h"

class ReportsToggle : public platform::Component {
public:
    void Start() override;
};
