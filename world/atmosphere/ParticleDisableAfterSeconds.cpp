#include "world/atmosphere/ParticleDisableAfterSeconds.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ParticleDisableAfterSeconds, seconds, ps)

void ParticleDisableAfterSeconds::OnEnable() {
    UNBUILT;
}
void ParticleDisableAfterSeconds::Update() {
    UNBUILT;
}
