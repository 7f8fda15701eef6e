// The Last Row: a cinema with lamps that go out and a screen that lights up.
#pragma once
#include "world/places/Cinema.h"

namespace platform {
class Animator;
}

class Cine : public Cinema {
public:
    platform::Routine cSetup() override;
    static bool WasLeft(const DAO::Event& evening);  // whoever left the game here has posed for the photos

    std::vector<Node> lights;
    platform::Ref<platform::Animator> rendererScreen;  // with the triggers "lit" and "dark"

protected:
    void SetHallLights(bool on) override;
};
