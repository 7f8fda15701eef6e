/*
 * Passes the button's Press and Release on to the rhythm game as a note, with false for pressed
 * and true for let go.
 */
#include "minigames/touch/MinigameConciertoHandler.h"

#include "minigames/concert/MiniJuego.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameConciertoHandler, MinigameBaseHandler)

static NoteButton NoteOf(HandlerButtonType type) {
    using enum NoteButton;
    // The order must match HandlerButtonType, whose value is the index: HBT_FIRE is 4 and gives
    // Action.
    return std::array{Up, Down, Left, Right, Action}.at(std::size_t(type));
}

void MinigameConciertoHandler::Press() {
    if (!miniJuegoConcierto) return WarnOfNoGame("miniJuegoConcierto");
    miniJuegoConcierto->Press(NoteOf(buttonType), false);
}
void MinigameConciertoHandler::Release() {
    if (miniJuegoConcierto) miniJuegoConcierto->Press(NoteOf(buttonType), true);
}
