#include "platform/ui/widgets/Follower.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"

namespace platform {

COMPONENT(Follower, target, above, keepInside)

void Follower::LateUpdate() {
    const Camera* camera = Camera::Main();
    Widget& widget = GetObject().NeedComponent<Widget>();
    if (!camera || !target) return;
    const vec3 seen = camera->WorldToScreen(target->GetPosition() + vec3(0, above, 0));
    widget.alpha = seen.z > 0 ? 1 : 0;
    if (seen.z <= 0) return;
    const vec2 size = widget.GetSize(), screen = Interface::GetSize();
    vec2 corner = vec2(seen) / Interface::GetScale() - size * vec2(.5f, 1);
    if (keepInside.left >= 0) {
        const Rect room = keepInside.Inside({0, 0, screen.x, screen.y});
        const vec2 low(room.x, room.y), high(room.Right(), room.Bottom());
        corner = glm::clamp(corner, low, glm::max(high - size, low));
    }
    widget.offset = corner;
}

}  // namespace platform
