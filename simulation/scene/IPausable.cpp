#include "simulation/scene/IPausable.h"

#include <vector>

#include "simulation/scene/Game.h"

IPausable::~IPausable() {
    if (Game::instance) std::erase(Game::instance->pausableElements, this);
}
