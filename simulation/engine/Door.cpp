#include "simulation/engine/Door.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Door)

void Door::Start() {
    UNBUILT;
}
void Door::OnEnable() {
    UNBUILT;
}
void Door::OnDisable() {
    UNBUILT;
}
void Door::OpenDoor() {
    UNBUILT;
}
void Door::OnPause() {
    UNBUILT;
}
void Door::OnResum() {
    UNBUILT;
}
