#include "characters/people/visitors/AI_Technician.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Technician, AI_Base)

void AI_Technician::Init() {
    UNBUILT;
}
void AI_Technician::SetObj(TComputer*) {
    UNBUILT;
}
platform::Routine AI_Technician::cUpdate(platform::Ref<AI_Technician>) {
    return UNBUILT;
}
