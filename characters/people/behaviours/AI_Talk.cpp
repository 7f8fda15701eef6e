#include "characters/people/behaviours/AI_Talk.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Talk, AI_Base)

void AI_Talk::Init() {
    UNBUILT;
}
void AI_Talk::Update() {
    UNBUILT;
}
void AI_Talk::StartTalk() {
    UNBUILT;
}
void AI_Talk::CancelTalk() {
    UNBUILT;
}
void AI_Talk::Step() {
    UNBUILT;
}
