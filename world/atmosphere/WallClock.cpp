#include "world/atmosphere/WallClock.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"

COMPONENT(WallClock)

static constexpr int step = 5, minutesOfDay = 24 * 60;

void WallClock::Start() {
    hour_ = GetObject().Find("hour");
    minute_ = GetObject().Find("minute");
}

void WallClock::Update() {
    const auto engine = Engine::Get();
    if (!engine || !hour_ || !minute_) return;
    const double day = engine->current_day;
    const int now = int((day - std::floor(day)) * minutesOfDay) / step * step;
    if (now == std::exchange(shown_, now)) return;
    hour_->SetLocalDegrees({0, 0, -now / 2.f});
    minute_->SetLocalDegrees({0, 0, -now * 6.f});
}
