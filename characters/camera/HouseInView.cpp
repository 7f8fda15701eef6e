#include "characters/camera/HouseInView.h"

#include <algorithm>
#include <cmath>

#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

namespace {
// How much of the left, right and lower half of the picture the floor should fill at least, if the
// camera is far away.
constexpr float beside = .4f, below = .7f;
constexpr float near = 5, far = 13;  // metres to the camera: the rule above fades in between
constexpr float upTheWall = 1.5f;    // metres a close camera may aim behind a wall, to show what hangs there
}  // namespace

void HouseInView::FindFloors() {
    for (const TFloor* floor : World::Get().FindComponents<TFloor>())
        if (const Renderer* look = floor->GetObject().GetComponent<Renderer>()) {
            const auto* const storey = floor->GetObject().FindComponentAbove<ObjectFloor>();
            const Box part = look->GetBounds();
            Box& whole = floors_.try_emplace(storey ? storey->floor : 0, part).first->second;
            whole = {glm::min(whole.low, part.low), glm::max(whole.high, part.high)};
        }
}

vec3 HouseInView::Confine(const CameraView& view, const Camera& camera) const {
    const auto shown = floors_.find(Game::instance ? Game::instance->currentActiveFloor : 0);
    if (shown == floors_.end()) return view.center;
    const Box& floor = shown->second;
    const ivec2 pixels = camera.GetPictureSize();
    const float counts = glm::clamp((view.distance - near) / (far - near), 0.f, 1.f);
    const float half = counts * view.distance * std::tan(glm::radians(camera.fieldOfView / 2));
    const float aside = beside * half * float(pixels.x) / float(std::max(pixels.y, 1));
    const float down = below * half / std::sin(glm::radians(std::max(view.steepness, 15.f)));

    const quat turn = TurnFromDegrees({0, view.heading, 0});
    const vec3 right = turn * vec3(1, 0, 0), ahead = turn * vec3(0, 0, 1);
    const vec3 middle = floor.Centre(), reach = floor.Size() / 2.f;
    const float wide = glm::dot(glm::abs(right), reach), deep = glm::dot(glm::abs(ahead), reach);
    const float mostAside = std::max(wide - aside, 0.f), mostDown = std::max(deep - down, 0.f);

    const vec3 away = view.center - middle;
    const vec3 behind = ahead * upTheWall * (1 - counts);
    // The view may go up to the far edge of the floor. A near camera may even aim a little beyond that edge.
    const vec3 place = middle + right * glm::clamp(glm::dot(away, right), -mostAside, mostAside) +
                       ahead * glm::clamp(glm::dot(away, ahead), -mostDown, deep + glm::length(behind));
    const vec3 low = floor.low + glm::min(behind, 0.f), high = floor.high + glm::max(behind, 0.f);
    return {glm::clamp(place.x, low.x, high.x), view.center.y, glm::clamp(place.z, low.z, high.z)};
}
