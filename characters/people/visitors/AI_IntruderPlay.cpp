#include "characters/people/visitors/AI_IntruderPlay.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_IntruderPlay, AI_Base)

void AI_IntruderPlay::Init() {
    UNBUILT;
}
void AI_IntruderPlay::Update() {
    UNBUILT;
}
void AI_IntruderPlay::NewAction(bool) {
    UNBUILT;
}
bool AI_IntruderPlay::IsThereAFreeComputer() const {
    return UNBUILT;
}
bool AI_IntruderPlay::IsThereAFreeConsole() const {
    return UNBUILT;
}
bool AI_IntruderPlay::IsThereAFreeMusicSeat() const {
    return UNBUILT;
}
bool AI_IntruderPlay::IsThereAfreeCocinaSeat() const {
    return UNBUILT;
}
