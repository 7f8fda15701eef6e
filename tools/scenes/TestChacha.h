// The maid comes to the house.
#pragma once
#include "platform/scene/Component.h"

class TestChacha : public platform::Component {
public:
    void Start() override;
};
