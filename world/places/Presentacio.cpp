#include "world/places/Presentacio.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/ways/PlayerSpawn.h"

COMPONENT_FROM(Presentacio, PlaceEvent, positionsIdle, friendPositions, positionsPlay, positionsInterviewer,
               positionsInterviewePassive, positionsStores, positionPro)

platform::Routine Presentacio::cSetup() {
    return UNBUILT;
}

std::optional<float> Presentacio::SecondsPerDay() const {
    return Engine::seconds_per_day_party_convention;
}
