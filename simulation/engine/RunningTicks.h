// The ticks of the clock that are under way. Each does a little in each frame, and has luck of its own: what
// it brings depends neither on the length of the frames nor on what else happens in them.
#pragma once
#include <cstdint>
#include <list>

#include "platform/core/Random.h"
#include "platform/core/Routine.h"

class RunningTicks {
public:
    void Start(platform::Routine tick, std::uint64_t luck);  // its first step is done at once
    void Update();                                           // one more step of each
    void Finish();  // all steps that are left. A tick that asks for this goes on afterwards

private:
    struct Tick {
        platform::Routine routine;
        platform::Random luck;
        bool isAtWork = false;
    };
    static void Step(Tick& tick, bool first);

    std::list<Tick> ticks_;  // a step may start more
    int walks_ = 0;          // through the list, one inside the other
};
