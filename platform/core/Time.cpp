#include "platform/core/Time.h"

#include <chrono>
#include <optional>

namespace platform::Time {
namespace {
struct Clock {
    float delta = 0, realDelta = 0, scale = 1;
    double now = 0, realNow = 0, sceneLoaded = 0;
    std::int64_t frame = 0;
    std::optional<std::int64_t> calendarStart;
} clock;
}  // namespace

float Delta() {
    return clock.delta;
}
float RealDelta() {
    return clock.realDelta;
}
double Now() {
    return clock.now;
}
double RealNow() {
    return clock.realNow;
}
double SinceSceneLoaded() {
    return clock.now - clock.sceneLoaded;
}
std::int64_t Frame() {
    return clock.frame;
}
float Scale() {
    return clock.scale;
}
void SetScale(float scale) {
    clock.scale = scale > 0 ? scale : 0;
}

std::int64_t CalendarSeconds() {
    if (clock.calendarStart) return *clock.calendarStart + std::int64_t(clock.realNow);
    using namespace std::chrono;
    return duration_cast<seconds>(system_clock::now().time_since_epoch()).count();
}

void Advance(float realSeconds) {
    ++clock.frame;
    clock.realDelta = realSeconds;
    clock.delta = realSeconds * clock.scale;
    clock.realNow += clock.realDelta;
    clock.now += clock.delta;
}

void SceneLoaded() {
    clock.sceneLoaded = clock.now;
}
void StartCalendarAt(std::int64_t secondsSince1970) {
    clock.calendarStart = secondsSince1970;
}

}  // namespace platform::Time
