#include "minigames/touch/MinigameConciertoHandler.h"

#include "minigames/concert/MiniJuego.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MinigameConciertoHandler, MinigameBaseHandler)

static NoteButton NoteOf(HandlerButtonType type) {
    using enum NoteButton;
    return std::array{Up, Down, Left, Right, Action}.at(std::size_t(type));
}

void MinigameConciertoHandler::OnPointerDown(platform::PointerEvent&) {
    if (!miniJuegoConcierto) return WarnOfNoGame("miniJuegoConcierto");
    miniJuegoConcierto->Press(NoteOf(buttonType), false);
}
void MinigameConciertoHandler::OnPointerUp(platform::PointerEvent&) {
    if (miniJuegoConcierto) miniJuegoConcierto->Press(NoteOf(buttonType), true);
}
