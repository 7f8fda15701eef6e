#include "characters/people/behaviours/AI_WaitAndGo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_WaitAndGo, AI_Base)

void AI_WaitAndGo::Init() {
    UNBUILT;
}
void AI_WaitAndGo::Update() {
    UNBUILT;
}
