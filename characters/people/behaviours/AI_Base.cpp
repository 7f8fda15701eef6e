#include "characters/people/behaviours/AI_Base.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AI_Base)

void AI_Base::Init() {
    UNBUILT;
}
void AI_Base::ForceWalk() {
    UNBUILT;
}
