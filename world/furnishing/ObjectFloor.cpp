#include "world/furnishing/ObjectFloor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectFloor, floor, disableTObject)

void ObjectFloor::Awake() {
    UNBUILT;
}
void ObjectFloor::Start() {
    UNBUILT;
}
void ObjectFloor::CollectChildcomponents() {
    UNBUILT;
}
void ObjectFloor::_UpdateFloorVisibility(bool) {
    UNBUILT;
}
void ObjectFloor::SetVisible(bool, bool) {
    UNBUILT;
}
