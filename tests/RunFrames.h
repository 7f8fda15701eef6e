// Lets the scene go on, as the main loop does.
#pragma once
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"

inline void RunFrames(int count) {
    for (int i = 0; i < count; ++i) {
        platform::Time::Advance(1 / 60.f);
        platform::World::Get().Update();
        platform::World::Get().LateUpdate();
    }
}

// The same with input and the interface.
inline void RunScreenFrames(int count, float seconds = 1 / 60.f) {
    for (int i = 0; i < count; ++i) {
        platform::Time::Advance(seconds);
        platform::Input::BeginFrame();
        platform::Pointer::Update();
        platform::World::Get().Update();
        platform::Interface::Update();
        platform::World::Get().LateUpdate();
    }
}
