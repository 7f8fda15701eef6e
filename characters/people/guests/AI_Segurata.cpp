#include "characters/people/guests/AI_Segurata.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Segurata, AI_Base)

void AI_Segurata::Init() {
    UNBUILT;
}
void AI_Segurata::Update() {
    UNBUILT;
}
bool AI_Segurata::SecurityBreach(PlayerStateManager*) {
    return UNBUILT;
}
void AI_Segurata::RotateBack() {
    UNBUILT;
}
