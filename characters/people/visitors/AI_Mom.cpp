#include "characters/people/visitors/AI_Mom.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Mom, AI_Base)

void AI_Mom::Init() {
    UNBUILT;
}
void AI_Mom::StartConsequence() {
    UNBUILT;
}
void AI_Mom::Congratulations() {
    UNBUILT;
}
void AI_Mom::Bronca() {
    UNBUILT;
}
void AI_Mom::Paga() {
    UNBUILT;
}
void AI_Mom::Present() {
    UNBUILT;
}
void AI_Mom::RobarPC() {
    UNBUILT;
}
void AI_Mom::GiveMonitor() {
    UNBUILT;
}
void AI_Mom::AfterBronca() {
    UNBUILT;
}
void AI_Mom::AfterCongratulate() {
    UNBUILT;
}
void AI_Mom::AfterGiveMonitor() {
    UNBUILT;
}
void AI_Mom::ShowAfterMomPopupAndEnd() {
    UNBUILT;
}
void AI_Mom::AddCastigs() {
    UNBUILT;
}
platform::Routine AI_Mom::cUpdate(platform::Ref<AI_Mom>) {
    return UNBUILT;
}
