// Lets an animation begin an effect afresh.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Particles;
}

class ParticleSystemResetAnimation : public platform::Component {
public:
    void ResetNow();

    platform::Ref<platform::Particles> particles;
};
