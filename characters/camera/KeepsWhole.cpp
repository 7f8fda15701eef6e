#include "characters/camera/KeepsWhole.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(KeepsWhole)

void KeepsWhole::OnEnable() {
    for (PlayerStateManager* character : World::Get().FindComponents<PlayerStateManager>())
        people_.emplace_back(character->GetObject());
}

void KeepsWhole::LateUpdate() {
    constexpr float perSecond = 6;
    LeaveOutFurniture();
    for (LeftOut& person : people_)
        if (person.whole) person.Fade(IsCutOpen(person.whole->GetPosition()) ? 0 : 1, perSecond);
}

// Hides furniture that the camera would cut open. This is done only when the camera has moved, because every
// object in the house has to be checked.
void KeepsWhole::LeaveOutFurniture() {
    constexpr float bed = 2.1f;  // metres; anything longer, such as a wall, is never left out
    if (std::exchange(place_, GetObject().GetPosition()) == GetObject().GetPosition()) return;
    furniture_.ShowAgain();
    furniture_.LeaveOut(*GetObject().GetComponent<Camera>(), bed, [](const SceneObject& part) {
        return part.FindComponentAbove<PlayerStateManager>() != nullptr;
    });
}

void KeepsWhole::OnDisable() {
    place_ = vec3(0);
    furniture_.ShowAgain();
    people_.clear();
}

bool KeepsWhole::IsCutOpen(vec3 feet) const {
    constexpr float halfBody = .2f, halfHead = .28f, faceHeight = 1.3f;  // metres
    const SceneObject& camera = GetObject();
    const vec3 forward = camera.GetForward();
    const float depth = glm::dot(feet - camera.GetPosition(), forward);
    return std::min(depth - halfBody, depth + faceHeight * forward.y - halfHead) <
           camera.GetComponent<Camera>()->nearest;
}
