#include "characters/camera/CutThings.h"

#include <algorithm>

#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

// Measures a model by its own box, because its box in the world is too large if it stands at an angle.
CutThings::Reach CutThings::ReachOf(const Renderer& part, const Camera& eye) {
    const auto* shown = dynamic_cast<const ModelRenderer*>(&part);
    const bool isModel = shown && shown->model;
    const Box box = isModel ? shown->model->bounds : part.GetBounds();
    const mat4 place = isModel ? part.GetObject().GetMatrix() : mat4(1);
    const vec3 ahead = eye.GetObject().GetForward(), centre(place * vec4(box.Centre(), 1));
    const float middle = glm::dot(centre - eye.GetObject().GetPosition(), ahead),
                half = glm::dot(glm::abs(glm::transpose(glm::mat3(place)) * ahead), box.Size()) / 2;
    return {middle - half, middle + half};
}

void CutThings::Hide(Renderer& part, const std::function<bool(const SceneObject&)>& isKept) {
    if (isKept(part.GetObject())) return;
    constexpr float wall = 2.2f;  // metres; walls keep their shadow, or the sun would shine into the room
    const vec3 size = part.GetBounds().Size();
    const bool keepsShadow = std::max({size.x, size.y, size.z}) > wall;
    std::shared_ptr<const Veil>& veil = keepsShadow ? overWalls_ : overThings_;
    if (!veil) veil = std::make_shared<Veil>(Veil{0, keepsShadow});
    part.Cover(veil);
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
    overThings_ = overWalls_ = nullptr;
}
