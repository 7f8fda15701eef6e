#include "platform/input/ThingsUnderPointer.h"

#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Space.h"

namespace platform {

void LetPointerFindThings() {
    Pointer::AddFinder(10, [](vec2 position, std::vector<Pointer::Hit>& hits) {
        const Camera* camera = Camera::Main();
        if (!camera || !hits.empty()) return;  // behind a widget nothing is reached
        for (const RayHit& hit : Space::CastAll(camera->ScreenToRay(position)))
            hits.push_back({hit.object, hit.point, false});
    });
}

}  // namespace platform
