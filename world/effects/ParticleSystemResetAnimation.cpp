#include "world/effects/ParticleSystemResetAnimation.h"

#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(ParticleSystemResetAnimation, particles)

void ParticleSystemResetAnimation::ResetNow() {
    particles->Clear();
}
void ParticleSystemResetAnimation::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "ResetNow") ResetNow();
}
