// Values that move over a time, with a curve, and tell when they have arrived.
//     tweens.Start(0.26f, Ease::OutBack, [this](float t) { SetScale(Between(.86f, 1, t)); }, [] { ... });
// Every component has its own: component.Tween(seconds, ease, step, done).
#pragma once
#include <functional>
#include <vector>

#include "platform/core/Enum.h"

namespace platform {

ENUM(Ease, int, Linear, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, OutBack, InBack, OutBounce,
     OutElastic)

float Eased(Ease ease, float t);  // t and the result run from 0 to 1; the Back curves overshoot

class Tweens {
public:
    using Id = std::size_t;  // never 0
    struct Options {
        float delay = 0;
        bool realTime = true;  // moves on while the game stands still
    };
    Id Start(float seconds, Ease ease, std::function<void(float)> step, std::function<void()> done = {},
             Options options = {0, true});
    void Stop(Id id);  // stays where it is; `done` isn't called
    void StopAll();
    bool AreIdle() const { return all_.empty(); }
    void Update();
    ~Tweens();

private:
    struct Entry;
    bool Step(Entry& entry, float t);  // false if the owner is gone
    std::vector<std::shared_ptr<Entry>> all_;
    Id last_ = 0;
    bool* gone_ = nullptr;
};

}  // namespace platform
