#include "world/effects/ParticleSystemResetAnimation.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ParticleSystemResetAnimation, particles)

void ParticleSystemResetAnimation::ResetNow() {
    UNBUILT;
}
