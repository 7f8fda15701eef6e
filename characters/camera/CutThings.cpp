#include "characters/camera/CutThings.h"

#include <algorithm>
#include <utility>

#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

CutThings::Reach CutThings::ReachOf(const Renderer& part, const Camera& eye) {
    const Box box = part.GetBounds();
    const vec3 ahead = eye.GetObject().GetForward();
    const float middle = glm::dot(box.Centre() - eye.GetObject().GetPosition(), ahead),
                half = glm::dot(glm::abs(ahead), box.Size()) / 2;
    return {middle - half, middle + half};
}

void CutThings::Hide(Renderer& part, const std::function<bool(const SceneObject&)>& isKept) {
    if (part.alpha != 1 || isKept(part.GetObject())) return;
    part.alpha = 0;
    hidden_.emplace_back(part);
}

void CutThings::LeaveOut(const Camera& eye, float largest,
                         const std::function<bool(const SceneObject&)>& isKept) {
    for (Renderer* part : World::Get().FindComponents<Renderer>()) {
        const auto [from, to] = ReachOf(*part, eye);
        const vec3 size = part->GetBounds().Size();
        if (from <= eye.nearest && to >= eye.nearest && std::max({size.x, size.y, size.z}) <= largest)
            Hide(*part, isKept);
    }
}

void CutThings::ClearUntil(float metres, const Camera& eye,
                           const std::function<bool(const SceneObject&)>& isKept) {
    for (Renderer* part : World::Get().FindComponents<Renderer>()) {
        const auto [from, to] = ReachOf(*part, eye);
        if (from < metres && to > eye.nearest) Hide(*part, isKept);
    }
}

void CutThings::ShowAgain() {
    for (const Ref<Renderer>& part : std::exchange(hidden_, {}))
        if (part) part->alpha = 1;
}
