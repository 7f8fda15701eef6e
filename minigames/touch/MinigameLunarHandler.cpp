#include "minigames/touch/MinigameLunarHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameLunarHandler, MinigameBaseHandler)

void MinigameLunarHandler::OnPointerDown(platform::PointerEvent&) {
    UNBUILT;
}
void MinigameLunarHandler::OnPointerUp(platform::PointerEvent&) {
    UNBUILT;
}
void MinigameLunarHandler::OnPointerClick(platform::PointerEvent&) {
    UNBUILT;
}
