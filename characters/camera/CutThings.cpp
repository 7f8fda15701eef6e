#include "characters/camera/CutThings.h"

#include <algorithm>
#include <utility>

#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

void CutThings::LeaveOut(const Camera& eye, float largest,
                         const std::function<bool(const SceneObject&)>& isKept) {
    ShowAgain();
    LeaveOutAt(eye.nearest, eye, largest, isKept);
}

void CutThings::LeaveOutAt(float metres, const Camera& eye, float largest,
                           const std::function<bool(const SceneObject&)>& isKept) {
    const vec3 place = eye.GetObject().GetPosition(), ahead = eye.GetObject().GetForward();
    for (Renderer* part : World::Get().FindComponents<Renderer>()) {
        const Box box = part->GetBounds();
        const vec3 size = box.Size();
        const float depth = glm::dot(box.Centre() - place, ahead),
                    reach = glm::dot(glm::abs(ahead), size) / 2;
        if (std::abs(depth - metres) > reach || std::max({size.x, size.y, size.z}) > largest) continue;
        if (part->alpha != 1 || isKept(part->GetObject())) continue;
        part->alpha = 0;
        hidden_.emplace_back(part);
    }
}

void CutThings::ShowAgain() {
    for (const Ref<Renderer>& part : std::exchange(hidden_, {}))
        if (part) part->alpha = 1;
}
