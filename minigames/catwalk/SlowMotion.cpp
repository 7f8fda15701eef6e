/*
 * Moves the time scale smoothly from its present value to a quarter, or back to 1, within a second
 * of real time.
 */
#include "minigames/catwalk/SlowMotion.h"

#include <algorithm>

#include "platform/core/Time.h"

using namespace platform;

static constexpr float slowest = .25f, seconds = 1;

static Routine GlideTo(float scale) {
    const float from = Time::Scale();
    for (float t = 0; t < 1;) {
        co_await NextFrame();
        if (Time::Scale() == 0) continue;  // wait for the end of the pause, which restores the scale
        // Real time is used because scaled time would stretch the glide as the scale falls.
        t = std::min(t + Time::RealDelta() / seconds, 1.f);
        // The curve starts and ends gently: from 1 to .25, the scale is .625 at half time.
        Time::SetScale(from + (scale - from) * t * t * (3 - 2 * t));
    }
}

Routine SlowMotion::Begin() {
    return GlideTo(slowest);
}
Routine SlowMotion::End() {
    return GlideTo(1);
}
