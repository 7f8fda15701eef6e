#include "characters/people/visitors/AI_Arrow.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Arrow, AI_Base)

void AI_Arrow::Init() {
    UNBUILT;
}
void AI_Arrow::SetObj(TComputer*) {
    UNBUILT;
}
platform::Routine AI_Arrow::cUpdate(platform::Ref<AI_Arrow>) {
    return UNBUILT;
}
