#include "world/places/PlaceEvent.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(PlaceEvent, Place, numPositions)

platform::Routine PlaceEvent::cSetup() {
    return UNBUILT;
}
platform::Routine PlaceEvent::cEnd() {
    return UNBUILT;
}
void PlaceEvent::Update() {
    UNBUILT;
}
PlaceEvent::Guest PlaceEvent::GetRandomVidstar(int&, int&, int, int) {
    return UNBUILT;
}
PlaceEvent::Guest PlaceEvent::GetRandomVidstar() {
    return UNBUILT;
}
PlaceEvent::Guest PlaceEvent::GetRandomVidstarOverRank() {
    return UNBUILT;
}
void PlaceEvent::prepareCompanyNPC() {
    UNBUILT;
}
void PlaceEvent::prepareCompanyNPC(std::int64_t) {
    UNBUILT;
}
platform::Routine PlaceEvent::cWaitForSeconds(float) {
    return UNBUILT;
}
