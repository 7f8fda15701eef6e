#include "world/places/Photocall.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(Photocall, PlaceEvent)

platform::Routine Photocall::cSetup() {
    return UNBUILT;
}
void Photocall::OnPlayerExitPhotocall() {
    UNBUILT;
}
void Photocall::SetAutoStoryFriends() {
    UNBUILT;
}
