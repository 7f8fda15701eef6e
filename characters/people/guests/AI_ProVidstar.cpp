#include "characters/people/guests/AI_ProVidstar.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_ProVidstar, AI_Base)

void AI_ProVidstar::Init() {
    UNBUILT;
}
bool AI_ProVidstar::CallSecurity() {
    return UNBUILT;
}
