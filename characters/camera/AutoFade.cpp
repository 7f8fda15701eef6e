#include "characters/camera/AutoFade.h"

#include "characters/camera/FadeObject.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Space.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(AutoFade, origin, mask)

void AutoFade::Update() {
    const Camera* camera = Camera::Main();
    if (!camera || !origin || (Game::instance && Game::instance->loading)) return;
    const Ray toCamera{origin->GetPosition(), -camera->GetObject().GetForward()};
    const auto hit = Space::Cast(toCamera, camera->farthest, Layers::Mask(mask));
    if (FadeObject* hides = hit ? hit->object->FindComponentAbove<FadeObject>() : nullptr) hides->Hide();
}
