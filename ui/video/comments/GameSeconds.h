// A wait that runs faster with the game's clock, and stands still with it.
#pragma once
#include <cmath>

#include "platform/core/Routine.h"
#include "platform/core/Time.h"
#include "simulation/engine/Engine.h"

inline platform::Routine WaitForGameSeconds(float seconds) {
    while (seconds > 0) {
        co_await platform::NextFrame();
        if (const auto engine = Engine::Get())
            seconds -= platform::Time::Delta() * std::abs(engine->SpeedFactor());
    }
}
