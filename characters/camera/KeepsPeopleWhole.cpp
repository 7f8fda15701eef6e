#include "characters/camera/KeepsPeopleWhole.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(KeepsPeopleWhole)

void KeepsPeopleWhole::OnEnable() {
    for (PlayerStateManager* character : World::Get().FindComponents<PlayerStateManager>()) {
        Person& person = people_.emplace_back();
        person.body = character->GetObject();
        for (Renderer* renderer : character->GetObject().FindComponents<Renderer>())
            person.parts.push_back({*renderer, renderer->alpha, renderer->castsShadow});
    }
}

void KeepsPeopleWhole::LateUpdate() {
    constexpr float perSecond = 6;
    for (Person& person : people_) {
        if (!person.body) continue;
        const float wanted = IsCutOpen(person.body->GetPosition()) ? 0 : 1;
        const float step = perSecond * Time::RealDelta();
        if (person.share != wanted) person.Show(std::clamp(wanted, person.share - step, person.share + step));
    }
}

void KeepsPeopleWhole::OnDisable() {
    for (Person& person : people_)
        if (person.share < 1) person.Show(1);
    people_.clear();
}

bool KeepsPeopleWhole::IsCutOpen(vec3 feet) const {
    constexpr float halfBody = .2f, halfHead = .28f, faceHeight = 1.3f;  // metres
    const SceneObject& camera = GetObject();
    const vec3 forward = camera.GetForward();
    const float depth = glm::dot(feet - camera.GetPosition(), forward);
    return std::min(depth - halfBody, depth + faceHeight * forward.y - halfHead) <
           camera.GetComponent<Camera>()->nearest;
}

void KeepsPeopleWhole::Person::Show(float newShare) {
    share = newShare;
    for (const Part& part : parts) {
        if (!part.renderer) continue;
        part.renderer->alpha = part.alpha * share;
        part.renderer->castsShadow = part.castsShadow && share > 0;
    }
}
