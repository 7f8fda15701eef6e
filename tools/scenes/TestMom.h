// Mom comes to the house, and dances.
#pragma once
#include "platform/scene/Component.h"

class TestMom : public platform::Component {
public:
    void Start() override;
};
