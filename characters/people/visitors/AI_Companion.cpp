#include "characters/people/visitors/AI_Companion.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Companion, AI_Base)

void AI_Companion::Init() {
    UNBUILT;
}
void AI_Companion::Update() {
    UNBUILT;
}
void AI_Companion::NewAction(bool) {
    UNBUILT;
}
bool AI_Companion::IsThereAFreeComputer() const {
    return UNBUILT;
}
bool AI_Companion::IsThereAFreeConsole() const {
    return UNBUILT;
}
bool AI_Companion::IsThereAFreeMusicSeat() const {
    return UNBUILT;
}
bool AI_Companion::IsThereAfreeCocinaSeat() const {
    return UNBUILT;
}
void AI_Companion::ShowCompanionSalutComment(ECanDO) {
    UNBUILT;
}
std::string AI_Companion::GetCompanionSalutComment(ECanDO) const {
    return UNBUILT;
}
