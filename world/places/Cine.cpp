#include "world/places/Cine.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(Cine, PlaceEvent, lights, rendererScreen)

platform::Routine Cine::cSetup() {
    return UNBUILT;
}
platform::Routine Cine::cEnd() {
    return UNBUILT;
}
platform::Routine Cine::cCheckBegin() {
    return UNBUILT;
}
void Cine::PopupupDelayed() {
    UNBUILT;
}
void Cine::BeginShow() {
    UNBUILT;
}
void Cine::GoToEmptySeat(Character) {
    UNBUILT;
}
Cine::Seat Cine::GetAvailableAdjacentSeat(Seat) {
    return UNBUILT;
}

std::optional<float> Cine::SecondsPerDay() const {
    return Engine::seconds_per_day_cine_actes;
}
