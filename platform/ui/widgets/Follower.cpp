#include "platform/ui/widgets/Follower.h"

#include <algorithm>
#include <cmath>

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"

namespace platform {

COMPONENT(Follower, target, above, keepInside)

bool Follower::IsFree(const Rect& box) const {
    return std::ranges::none_of(avoids, [&box](const Ref<Widget>& other) {
        if (!other || !other->IsVisible()) return false;
        const Rect taken = other->GetRect();
        return box.x < taken.Right() && box.Right() > taken.x && box.y < taken.Bottom() &&
               box.Bottom() > taken.y;
    });
}

// It turns around the thing, first towards the near edge: in the middle there may be somebody else.
vec2 Follower::WhereFree(vec2 centre, vec2 thing, vec2 size) const {
    constexpr int most = 14;
    const float step = glm::radians(thing.x < Interface::GetSize().x / 2 ? -15.f : 15.f);
    for (int i = 0; i <= most; ++i) {
        const float turn = step * float((i + 1) / 2) * (i % 2 ? 1.f : -1.f);
        const vec2 away = centre - thing;
        const vec2 at = thing + vec2(away.x * std::cos(turn) - away.y * std::sin(turn),
                                     away.x * std::sin(turn) + away.y * std::cos(turn));
        if (IsFree({at.x - size.x / 2, at.y - size.y / 2, size.x, size.y})) return at;
    }
    return centre;
}

void Follower::LateUpdate() {
    const Camera* camera = Camera::Main();
    Widget& widget = GetObject().NeedComponent<Widget>();
    if (!camera || !target) return;
    const vec3 seen = camera->WorldToScreen(target->GetPosition() + vec3(0, above, 0));
    widget.alpha = seen.z > 0 ? 1 : 0;
    if (seen.z <= 0) return;
    const vec2 size = widget.GetSize(), screen = Interface::GetSize();
    vec2 corner = vec2(seen) / Interface::GetScale() - size * vec2(.5f, 1);
    if (!avoids.empty()) {
        const vec2 thing = vec2(camera->WorldToScreen(target->GetPosition())) / Interface::GetScale();
        corner = WhereFree(corner + size / 2.f, thing, size) - size / 2.f;
    }
    if (keepInside.left >= 0) {
        const Rect room = keepInside.Inside({0, 0, screen.x, screen.y});
        const vec2 low(room.x, room.y), high(room.Right(), room.Bottom());
        corner = glm::clamp(corner, low, glm::max(high - size, low));
    }
    widget.offset = corner;
}

}  // namespace platform
