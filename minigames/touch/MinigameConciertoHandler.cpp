#include "minigames/touch/MinigameConciertoHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameConciertoHandler, MinigameBaseHandler)

void MinigameConciertoHandler::OnPointerDown(platform::PointerEvent&) {
    UNBUILT;
}
void MinigameConciertoHandler::OnPointerUp(platform::PointerEvent&) {
    UNBUILT;
}
