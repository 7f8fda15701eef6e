#include "simulation/engine/IPausable.h"

#include <vector>

#include "simulation/engine/Game.h"

IPausable::~IPausable() {
    if (Game::instance) std::erase(Game::instance->pausableElements, this);
}
