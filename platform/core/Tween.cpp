#include "platform/core/Tween.h"

#include <numbers>

#include "platform/core/Log.h"
#include "platform/core/Time.h"

namespace platform {

float Eased(Ease ease, float t) {
    const float u = 1 - t;
    switch (ease) {
        case Ease::Linear:
            return t;
        case Ease::InQuad:
            return t * t;
        case Ease::OutQuad:
            return 1 - u * u;
        case Ease::InOutQuad:
            return t < .5f ? 2 * t * t : 1 - 2 * u * u;
        case Ease::InCubic:
            return t * t * t;
        case Ease::OutCubic:
            return 1 - u * u * u;
        case Ease::InOutCubic:
            return t < .5f ? 4 * t * t * t : 1 - 4 * u * u * u;
        case Ease::OutBack:
            return 1 - 2.4f * u * u * u + 1.4f * u * u;
        case Ease::InBack:
            return 2.4f * t * t * t - 1.4f * t * t;
        case Ease::OutBounce: {
            constexpr float n = 7.5625f, d = 2.75f;
            if (t < 1 / d) return n * t * t;
            if (t < 2 / d) return t -= 1.5f / d, n * t * t + .75f;
            if (t < 2.5f / d) return t -= 2.25f / d, n * t * t + .9375f;
            return t -= 2.625f / d, n * t * t + .984375f;
        }
        case Ease::OutElastic:
            if (t <= 0 || t >= 1) return t;
            return std::pow(2.f, -10 * t) * std::sin((t * 10 - .75f) * 2 * std::numbers::pi_v<float> / 3) + 1;
    }
    return t;
}

struct Tweens::Entry {
    Id id;
    float seconds, passed;
    Ease ease;
    bool realTime;
    std::function<void(float)> step;
    std::function<void()> done;
};

Tweens::~Tweens() {
    if (gone_) *gone_ = true;
}

Tweens::Id Tweens::Start(float seconds, Ease ease, std::function<void(float)> step,
                         std::function<void()> done, Options options) {
    const Id id = ++last_;
    all_.push_back(std::make_shared<Entry>(
        Entry{id, seconds, -options.delay, ease, options.realTime, std::move(step), std::move(done)}));
    if (options.delay <= 0) Step(*std::shared_ptr(all_.back()), seconds > 0 ? 0 : 1);
    return id;
}

bool Tweens::Step(Entry& entry, float t) {
    bool gone = false;  // set if the step destroys the owner of this list
    bool* const outer = std::exchange(gone_, &gone);
    const auto where = [] { return "a tween"; };
    if (entry.step) Guarded([&] { entry.step(t >= 1 ? 1 : Eased(entry.ease, t)); }, where);
    if (!gone && t >= 1 && entry.id) {
        entry.id = 0;
        if (entry.done) Guarded([&] { entry.done(); }, where);
    }
    if (gone) {
        if (outer) *outer = true;
        return false;
    }
    gone_ = outer;
    return true;
}

void Tweens::Stop(Id id) {
    for (const auto& entry : all_)
        if (entry->id == id) entry->id = 0;
}

void Tweens::StopAll() {
    for (const auto& entry : all_) entry->id = 0;
}

void Tweens::Update() {
    for (std::size_t i = 0, count = all_.size(); i < count; ++i) {
        const std::shared_ptr<Entry> entry = all_[i];
        if (!entry->id) continue;
        entry->passed += entry->realTime ? Time::RealDelta() : Time::Delta();
        if (entry->passed < 0) continue;
        if (!Step(*entry, entry->seconds > 0 ? std::min(entry->passed / entry->seconds, 1.f) : 1)) return;
    }
    if (!gone_) std::erase_if(all_, [](const auto& entry) { return entry->id == 0; });
}

}  // namespace platform
