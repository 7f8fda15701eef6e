#include "world/objects/ways/TStairs.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TStairs, TActionObject, trUp, trDown, lowerFloor, upperFloor)

void TStairs::Start() {
    UNBUILT;
}
void TStairs::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TStairs::OnActionClicked(int) {
    UNBUILT;
}
void TStairs::OnPlayerExitedTriggerUp(Character) {
    UNBUILT;
}
void TStairs::OnPlayerExitedTriggerDown(Character) {
    UNBUILT;
}
