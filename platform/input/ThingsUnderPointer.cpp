#include "platform/input/ThingsUnderPointer.h"

#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Space.h"

namespace platform {

// A wall that has faded away isn't in anybody's way.
static bool IsSeenThrough(const SceneObject& object) {
    const Renderer* look = object.GetComponent<Renderer>();
    return look && look->alpha < .5f;
}

void LetPointerFindThings() {
    Pointer::AddFinder(10, [](vec2 position, std::vector<Pointer::Hit>& hits) {
        const Camera* camera = Camera::Main();
        if (!camera || !hits.empty()) return;  // behind a widget nothing is reached
        for (const RayHit& hit : Space::CastAll(camera->ScreenToRay(position)))
            if (!IsSeenThrough(*hit.object)) hits.push_back({hit.object, hit.point, false});
    });
}

}  // namespace platform
