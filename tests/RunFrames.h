// Lets the scene go on, as the main loop does.
#pragma once
#include "platform/core/Time.h"
#include "platform/scene/World.h"

inline void RunFrames(int count) {
    for (int i = 0; i < count; ++i) {
        platform::Time::Advance(1 / 60.f);
        platform::World::Get().Update();
        platform::World::Get().LateUpdate();
    }
}
