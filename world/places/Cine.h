// The Last Row: a cinema with lamps that go out and a screen that lights up.
#pragma once
#include "world/places/Cinema.h"

namespace platform {
class Animator;
}

class Cine : public Cinema {
public:
    platform::Routine cSetup() override;

    std::vector<Node> lights;
    platform::Ref<platform::Animator> rendererScreen;  // with the triggers "lit" and "dark"

protected:
    void SetHallLights(bool on) override;
};
