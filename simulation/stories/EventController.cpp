#include "simulation/stories/EventController.h"

#include "platform/core/Unbuilt.h"

void EventController::Init() {
    UNBUILT;
}
