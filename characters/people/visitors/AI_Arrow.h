// Shoots an arrow into the computer and leaves through the window.
#pragma once
#include "characters/people/visitors/ComputerVisitor.h"

class AI_Arrow : public ComputerVisitor {
public:
    AI_Arrow();

private:
    void GoAway() override;
};
