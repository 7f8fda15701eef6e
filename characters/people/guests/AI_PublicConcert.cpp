#include "characters/people/guests/AI_PublicConcert.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_PublicConcert, AI_Base)

void AI_PublicConcert::Init() {
    UNBUILT;
}
void AI_PublicConcert::Update() {
    UNBUILT;
}
void AI_PublicConcert::NewAction() {
    UNBUILT;
}
