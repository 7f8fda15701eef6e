/*
 * Slows a sped-up engine to factor 1; a factor of 1 or below stays as it is.
 */
#include "simulation/video/FilmingSpeed.h"

#include "simulation/engine/Engine.h"

void FilmingSpeed::Begin() {
    if (Engine& engine = *Engine::Get(); engine.speed_factor > 1) engine.SetSpeedFactor(1);
}
