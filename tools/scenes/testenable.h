// Writes when its object comes and goes.
#pragma once
#include "platform/scene/Component.h"

class testenable : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;
};
