// Lets an animation take away what is left of an effect that it switched off.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Particles;
}

class ParticleSystemResetAnimation : public platform::Component {
public:
    void ResetNow();
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    platform::Ref<platform::Particles> particles;
};
