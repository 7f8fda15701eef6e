#include "characters/camera/FadeObject.h"

#include "characters/camera/CameraControllers.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Game.h"

using namespace platform;

COMPONENT(FadeObject, fadeAlfa, forward)

namespace {
constexpr float goesAway = 12, comesBack = 18, isBack = .9f;  // a second; alpha
constexpr float facing = .2f;                                 // how much it is seen from its back
}  // namespace

void FadeObject::Start() {
    renderers.clear();
    for (Renderer* renderer : GetObject().FindComponents<Renderer>()) renderers.emplace_back(renderer);
}

void FadeObject::Hide() {
    framesOverlapping = 0;
    isOverlapingPlayer = true;
}

void FadeObject::SetOpaqueMaterial(bool force) {
    if (!force && alpha_ == 1) return;
    if (renderers.empty()) Start();
    Show(1);
}

void FadeObject::Show(float alpha) {
    alpha_ = alpha;
    for (const Ref<Renderer>& renderer : renderers)
        if (renderer) renderer->alpha = alpha < .01f ? 0 : alpha;
}

void FadeObject::Update() {
    if (isOverlapingPlayer) {
        if (std::abs(alpha_ - fadeAlfa) > .002f)
            Show(Between(alpha_, fadeAlfa, Time::RealDelta() * goesAway));
    } else if (alpha_ < 1) {
        const float alpha = Between(alpha_, 1, Time::RealDelta() * comesBack);
        Show(alpha < isBack ? alpha : 1);
    }
    if (framesOverlapping++ > 0) isOverlapingPlayer = false;
}

void FadeObject::LateUpdate() {
    const Ref<Game> game = Game::instance;
    if (!game || game->loading || !game->cameras) return;
    const CameraControllers::Camera camera = game->cameras->mainCamera;
    if (!camera || !camera->IsActive() || game->cameras->GetActiveCamera() != camera) {
        isOverlapingPlayer = false;
        return;
    }
    if (!forward) return;
    const vec3 seenFrom = -camera->GetObject().GetForward() * vec3(1, 0, 1);
    if (glm::dot(glm::normalize(seenFrom), forward->GetForward()) > facing) Hide();
}
