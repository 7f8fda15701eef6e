#include "world/effects/MissionCompleteUIEventsHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MissionCompleteUIEventsHandler)

void MissionCompleteUIEventsHandler::OnEventFinishAnimatiom() {
    UNBUILT;
}
void MissionCompleteUIEventsHandler::OnAnimationEvent(std::string_view, std::string_view) {
    UNBUILT;
}
