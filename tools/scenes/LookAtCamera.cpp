#include "tools/scenes/LookAtCamera.h"

#include "characters/camera/CameraControllers.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

COMPONENT(LookAtCamera)

void LookAtCamera::Update() {
    const auto& game = Game::instance;
    if (game && game->cameras && game->cameras->mainCamera)
        GetObject().LookAt(game->cameras->mainCamera->GetObject().GetPosition());
}
