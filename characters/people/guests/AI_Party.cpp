#include "characters/people/guests/AI_Party.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"

using enum EPlayerStates;
using enum EPlayerActions;

COMPONENT_FROM(AI_Party, AI_Base, onlyDance, onlyDrink)

void AI_Party::Update() {
    if (IsLoading()) return;
    if (exitNow) return Leave();
    if (MakesRoom()) return;
    if (IsIdle()) NewAction();
}

void AI_Party::NewAction() {
    if (forceMove) ForceWalk();  // move away from the door
    if (!IsIdle()) return;
    if (onlyDance)
        Order(PS_Dance, PA_Dance);
    else if (onlyDrink)
        Order(PS_Drink, PA_RelaxDrink);
}
