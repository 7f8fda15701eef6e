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
    if (ps) ps->Play();
}

void ParticleDisableAfterSeconds::Update() {
    const Ref<Engine> engine = Engine::Get();
    if (!ps || !ps->IsEmitting() || (engine && engine->game_paused)) return;
    current += Time::Delta();
    if (current < seconds) return;
    ps->Stop();
    CallLater(lastOnesTake, [this] { GetObject().SetActive(false); });
}
