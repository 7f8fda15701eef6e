#include "world/places/Discoteca.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(Discoteca, PlaceEvent, goStore)

platform::Routine Discoteca::cSetup() {
    return UNBUILT;
}
void Discoteca::SetAutoStoryFriends() {
    UNBUILT;
}
