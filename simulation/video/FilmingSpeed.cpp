#include "simulation/video/FilmingSpeed.h"

#include <utility>

#include "data/WhenAnotherGameBegins.h"
#include "simulation/engine/Engine.h"

static float speedBefore = 1;
static const DAO::WhenAnotherGameBegins forgetSpeed([] { speedBefore = 1; });

void FilmingSpeed::Begin() {
    Engine& engine = *Engine::Get();
    if (engine.SpeedFactor() <= 1) return;
    speedBefore = engine.SpeedFactor();
    engine.SetSpeedFactor(1);
}

void FilmingSpeed::End() {
    const float before = std::exchange(speedBefore, 1.f);
    if (Engine& engine = *Engine::Get(); before > 1 && engine.SpeedFactor() == 1)
        engine.SetSpeedFactor(before);
}
