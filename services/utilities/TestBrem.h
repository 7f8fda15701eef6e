// A test button: back to the first house.
#pragma once

#include "platform/scene/Component.h"

class TestBrem : public platform::Component {
public:
    void ButtonReturnToRoom0();
};
