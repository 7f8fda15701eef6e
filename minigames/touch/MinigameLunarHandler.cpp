#include "minigames/touch/MinigameLunarHandler.h"

#include "minigames/arcade/lunar/MiniGameLunarModule.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameLunarHandler, MinigameBaseHandler)

void MinigameLunarHandler::Ask() {
    if (!miniGameLunarModule) return WarnOfNoGame("miniGameLunarModule");
    if (buttonType == HandlerButtonType::HBT_UP) miniGameLunarModule->Up = true;
    if (buttonType == HandlerButtonType::HBT_LEFT) miniGameLunarModule->Left = true;
    if (buttonType == HandlerButtonType::HBT_RIGHT) miniGameLunarModule->Right = true;
}

void MinigameLunarHandler::Press() {
    isHeld_ = true;
    Ask();
}
void MinigameLunarHandler::Release() {
    isHeld_ = false;
}
void MinigameLunarHandler::OnPointerClick(platform::PointerEvent&) {
    if (buttonType != HandlerButtonType::HBT_UP) Ask();
}

// Repeats the button's order in each physics step while the button is held, because the tram follows
// an order only once.
void MinigameLunarHandler::FixedUpdate() {
    if (isHeld_ && miniGameLunarModule) Ask();
}
