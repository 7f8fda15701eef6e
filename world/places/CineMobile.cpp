#include "world/places/CineMobile.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(CineMobile, PlaceEvent)

platform::Routine CineMobile::cSetup() {
    return UNBUILT;
}
platform::Routine CineMobile::cEnd() {
    return UNBUILT;
}
platform::Routine CineMobile::cCheckBegin() {
    return UNBUILT;
}
void CineMobile::PopupupDelayed() {
    UNBUILT;
}
void CineMobile::BeginShow() {
    UNBUILT;
}
void CineMobile::GoToEmptySeat(Character) {
    UNBUILT;
}
CineMobile::Seat CineMobile::GetAvailableAdjacentSeat(Seat) {
    return UNBUILT;
}

std::optional<float> CineMobile::SecondsPerDay() const {
    return Engine::seconds_per_day_cine_actes;
}
