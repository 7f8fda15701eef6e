// Plays the rhythm game.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniJuego;

class MinigameConciertoHandler : public MinigameBaseHandler {
public:
    // Needed before the button can play: without a game, Press only logs a warning and Release
    // does nothing.
    void SetMiniJuegoConcierto(platform::Ref<MiniJuego> game) { miniJuegoConcierto = game; }

    platform::Ref<MiniJuego> miniJuegoConcierto;

protected:
    void Press() override;
    void Release() override;
};
