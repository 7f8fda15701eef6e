// Repairs a computer and leaves by the door.
#pragma once
#include "characters/people/visitors/ComputerVisitor.h"

class AI_Technician : public ComputerVisitor {
public:
    AI_Technician();

private:
    void GoAway() override;
};
