#include "simulation/engine/RunningTicks.h"

#include "platform/core/Log.h"

void RunningTicks::Step(Tick& tick, bool first) {
    tick.isAtWork = true;
    std::swap(platform::Random::Shared(), tick.luck);
    tick.routine.Step(first);  // never throws, so the luck is always put back
    std::swap(platform::Random::Shared(), tick.luck);
    tick.isAtWork = false;
}

void RunningTicks::Start(platform::Routine tick, std::uint64_t luck) {
    ticks_.push_back({std::move(tick), platform::Random(luck)});
    Step(ticks_.back(), true);
}

void RunningTicks::Update() {
    ++walks_;
    auto tick = ticks_.begin();
    for (std::size_t left = ticks_.size(); left > 0; --left, ++tick)
        if (!tick->isAtWork) Step(*tick, false);
    if (--walks_ == 0) ticks_.remove_if([](const Tick& one) { return one.routine.IsDone(); });
}

void RunningTicks::Finish() {
    constexpr int mostSteps = 10'000;
    const auto waits = [](const Tick& tick) { return !tick.isAtWork && !tick.routine.IsDone(); };
    for (int steps = 0; std::ranges::any_of(ticks_, waits); ++steps) {
        if (steps == mostSteps)
            return platform::LogError("A tick is still waiting after ", mostSteps,
                                      " steps, so the save can't finish it");
        Update();
    }
}
