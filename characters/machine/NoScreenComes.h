// For who waits at a thing until the player has chosen on its screen. That screen can stay away: another one
// was opening just then, or it was closed before it was there.
#pragma once
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"

inline bool NoScreenComes() {  // the clock stands from the moment that one is asked for
    const auto& screens = UIController::instance;
    return !screens || (!Engine::Get()->game_paused && !screens->IsThereScreenVisible());
}
