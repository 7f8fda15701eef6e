// Takes the event at the end of a jump.
#pragma once
#include "platform/scene/Component.h"

class TestAnimEvents : public platform::Component {
public:
    void FinishedJump() {}
};
