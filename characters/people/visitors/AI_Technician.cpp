#include "characters/people/visitors/AI_Technician.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"

using enum EPlayerStates;

COMPONENT_FROM(AI_Technician, AI_Base)

AI_Technician::AI_Technician()
    : ComputerVisitor({PS_Repair, EPlayerActions::PA_Repair, PS_EnterHouse, PS_ExitHouse}) {}

void AI_Technician::GoAway() {
    Leave();
}
