#include "world/places/PlaceModaStudio.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(PlaceModaStudio, PlaceEvent)

platform::Routine PlaceModaStudio::cSetup() {
    return UNBUILT;
}
void PlaceModaStudio::OnPlayerExitScene() {
    UNBUILT;
}
void PlaceModaStudio::SetAutoStoryFriends() {
    UNBUILT;
}
