// Plays the rhythm game.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniJuego;

class MinigameConciertoHandler : public MinigameBaseHandler {
public:
    void OnPointerDown(platform::PointerEvent& event) override;
    void OnPointerUp(platform::PointerEvent& event) override;
    void SetMiniJuegoConcierto(platform::Ref<MiniJuego> game) { miniJuegoConcierto = game; }

    platform::Ref<MiniJuego> miniJuegoConcierto;
};
