#include "characters/people/guests/AI_Party.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Party, AI_Base)

void AI_Party::Init() {
    UNBUILT;
}
void AI_Party::Update() {
    UNBUILT;
}
void AI_Party::NewAction() {
    UNBUILT;
}
