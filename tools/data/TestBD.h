// Reads the design tables and writes some food, sorted.
#pragma once
#include "platform/scene/Component.h"

class TestBD : public platform::Component {
public:
    void Start() override;
};
