// For who waits at a thing until the player has chosen on its screen. That screen can stay away: another one
// was opening just then, or it was closed before it was there.
#pragma once
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"

inline bool NoScreenComes() {  // the clock stands from the moment that one is asked for
    return !Ui::Exists() || (!Engine::Get()->game_paused && !Ui::IsThereScreenVisible());
}
