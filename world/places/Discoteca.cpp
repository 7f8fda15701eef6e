#include "world/places/Discoteca.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(Discoteca, PlaceEvent, goStore)

platform::Routine Discoteca::cSetup() {
    return UNBUILT;
}
void Discoteca::SetAutoStoryFriends() {
    UNBUILT;
}

std::optional<float> Discoteca::SecondsPerDay() const {
    return Engine::seconds_per_day_party_disco;
}
