#include "world/atmosphere/ParticleDisableAfterSeconds.h"

#include "platform/core/Time.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"

using namespace platform;

COMPONENT(ParticleDisableAfterSeconds, seconds, ps)

constexpr float lastOnesTake = 2;  // seconds

void ParticleDisableAfterSeconds::OnEnable() {
    current = 0;
    if (!ps) ps = GetObject().FindComponent<Particles>();
    if (ps && !ps->IsEmitting()) ps->Play();
}

void ParticleDisableAfterSeconds::Update() {
    const Ref<Engine> engine = Engine::Get();
    if (engine && engine->game_paused) return;
    current += Time::Delta();
    if (ps && current >= seconds) ps->Stop();
    if (current >= seconds + lastOnesTake) GetObject().SetActive(false);
}
