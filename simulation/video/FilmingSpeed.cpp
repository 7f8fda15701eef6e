#include "simulation/video/FilmingSpeed.h"

#include <utility>

#include "data/WhenAnotherGameBegins.h"
#include "simulation/engine/Engine.h"

static float speedBefore = 1;
static const DAO::WhenAnotherGameBegins forgetSpeed([] { speedBefore = 1; });

void FilmingSpeed::Begin() {
    Engine& engine = *Engine::Get();
    if (engine.speed_factor <= 1) return;
    speedBefore = engine.speed_factor;
    engine.SetSpeedFactor(1);
}

void FilmingSpeed::End() {
    const float before = std::exchange(speedBefore, 1.f);
    if (Engine& engine = *Engine::Get(); before > 1 && engine.speed_factor == 1)
        engine.SetSpeedFactor(before);
}
