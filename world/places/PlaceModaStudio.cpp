#include "world/places/PlaceModaStudio.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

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

std::optional<float> PlaceModaStudio::SecondsPerDay() const {
    return Engine::seconds_per_day_party_moda_event;
}
