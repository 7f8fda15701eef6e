#include "simulation/shops/Popularity.h"

#include "platform/core/Random.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/JumpingSharkGrafData.h"

using platform::Random;

float Popularity::Today() {
    const platform::Ref<Engine> engine = Engine::Get();
    return engine ? engine->current_day : 0;
}

int Popularity::Centred(float from, float to) {
    float sum = 0;
    for (int i = 0; i < 4; ++i) sum += Random::Shared().Range(from, to);
    return std::clamp(int(sum / 4), 0, 10);
}

int Popularity::RatingFor(int hype) {
    if (hype < 7) return Centred(0, 14);
    return Random::Shared().Range(0, 11) >= 7 ? Centred(0, 9) : Centred(5, 14);
}

Popularity::Curve Popularity::DrawCurve(float merit, float traction) {
    const JumpingSharkGrafData shark = JumpingSharkGrafData::getRandomShark();
    Curve curve{std::clamp(shark.starting_value + 2 * merit, 0.f, 100.f) * traction,
                shark.growing_ramp + merit, shark.decrease_ramp, shark.jumping_shark_time};
    if (curve.growth < 0) {
        curve.growth = 0;
        curve.turning = std::max(0.f, curve.turning - 2);
    }
    return curve;
}
