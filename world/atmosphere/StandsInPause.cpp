#include "world/atmosphere/StandsInPause.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"

COMPONENT(StandsInPause)

void StandsInPause::Update() {
    const auto engine = Engine::Get();
    GetObject().NeedComponent<platform::Animator>().speed = engine && engine->game_paused ? 0 : 1;
}
