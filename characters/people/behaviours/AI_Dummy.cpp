#include "characters/people/behaviours/AI_Dummy.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Dummy, AI_Base)

void AI_Dummy::Update() {
    if (exitNow && !IsGameStill()) Leave();
}
