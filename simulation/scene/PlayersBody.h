// The body of the player's own Vidstar in the open scene; none before it is there.
#pragma once
#include "simulation/scene/Game.h"

inline Game::Character PlayersBody() {
    return Game::instance && !Game::instance->player.empty() ? Game::instance->player.front() : nullptr;
}
