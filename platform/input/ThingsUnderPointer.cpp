#include "platform/input/ThingsUnderPointer.h"

#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Space.h"

namespace platform {

// True if the thing is more than half transparent. The pointer doesn't notice such things.
static bool IsSeenThrough(const SceneObject& object) {
    const Renderer* look = object.GetComponent<Renderer>();
    return look && look->GetSeenAlpha() < .5f;
}

void LetPointerFindThings() {
    Pointer::AddFinder(10, [](vec2 position, std::vector<Pointer::Hit>& hits) {
        const Camera* camera = Camera::Main();
        if (!camera || !hits.empty()) return;  // a widget covers the scene there
        for (const RayHit& hit : Space::CastAll(camera->ScreenToRay(position)))
            if (!IsSeenThrough(*hit.object)) hits.push_back({hit.object, hit.point, false});
    });
}

}  // namespace platform
