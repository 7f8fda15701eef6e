/*
 * Turns a button into orders for the player of the invaders game by setting its Left, Right or
 * Fire_ flag. Press gives the order at once and FixedUpdate repeats it until Release.
 */
#include "minigames/touch/MinigameSpaceInvadersHandler.h"

#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameSpaceInvadersHandler, MinigameBaseHandler)

void MinigameSpaceInvadersHandler::Ask() {
    if (!miniGameInvadersPlayer) return WarnOfNoGame("miniGameInvadersPlayer");
    if (buttonType == HandlerButtonType::HBT_LEFT) miniGameInvadersPlayer->Left = true;
    if (buttonType == HandlerButtonType::HBT_RIGHT) miniGameInvadersPlayer->Right = true;
    if (buttonType == HandlerButtonType::HBT_FIRE) miniGameInvadersPlayer->Fire_ = true;
}

void MinigameSpaceInvadersHandler::Press() {
    isHeld_ = true;
    Ask();
}
void MinigameSpaceInvadersHandler::Release() {
    isHeld_ = false;
    // Only Fire_ is cleared here; Left and Right are just no longer repeated.
    if (buttonType == HandlerButtonType::HBT_FIRE && miniGameInvadersPlayer)
        miniGameInvadersPlayer->Fire_ = false;
}
void MinigameSpaceInvadersHandler::OnPointerClick(platform::PointerEvent&) {
    // Fire is left out, because a click that comes after Release would leave Fire_ set.
    if (buttonType != HandlerButtonType::HBT_FIRE) Ask();
}

// Repeats the button's order in each physics step while the button is held, because the tram follows
// an order only once.
void MinigameSpaceInvadersHandler::FixedUpdate() {
    // Checks the player first, so that Ask doesn't log a warning in each step.
    if (isHeld_ && miniGameInvadersPlayer) Ask();
}
