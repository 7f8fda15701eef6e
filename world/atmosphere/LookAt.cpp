#include "world/atmosphere/LookAt.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

COMPONENT(LookAt)

void LookAt::LateUpdate() {
    const platform::Camera* camera = platform::Camera::Main();
    if (!camera || !Game::instance || Game::instance->loading) return;
    GetObject().SetTurn(platform::TurnTowards(-camera->GetObject().GetForward()));
}
