#include "characters/people/visitors/AI_Lover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Lover, AI_Base)

void AI_Lover::Init() {
    UNBUILT;
}
void AI_Lover::Update() {
    UNBUILT;
}
void AI_Lover::NewAction(bool) {
    UNBUILT;
}
bool AI_Lover::IsThereAFreeComputer() const {
    return UNBUILT;
}
bool AI_Lover::IsThereAFreeConsole() const {
    return UNBUILT;
}
