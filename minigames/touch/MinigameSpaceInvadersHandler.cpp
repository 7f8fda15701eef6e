#include "minigames/touch/MinigameSpaceInvadersHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameSpaceInvadersHandler, MinigameBaseHandler)

void MinigameSpaceInvadersHandler::OnPointerDown(platform::PointerEvent&) {
    UNBUILT;
}
void MinigameSpaceInvadersHandler::OnPointerUp(platform::PointerEvent&) {
    UNBUILT;
}
void MinigameSpaceInvadersHandler::OnPointerClick(platform::PointerEvent&) {
    UNBUILT;
}
