// An effect that ends by itself, so that showing its object again begins it anew. It waits while the game is
// paused.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Particles;
}  // namespace platform

class ParticleDisableAfterSeconds : public platform::Component {
public:
    float seconds = 2;
    platform::Ref<platform::Particles> ps;  // none: its own

    void OnEnable() override;
    void Update() override;

private:
    float current = 0;
};
