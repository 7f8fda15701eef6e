#include "platform/ui/widgets/Follower.h"

#include <algorithm>
#include <cmath>

#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"

namespace platform {

COMPONENT(Follower, target, above, beside, keepInside)

bool Follower::IsFree(const Rect& box) const {
    const vec2 screen = Interface::GetSize();
    if (box.x < 0 || box.y < 0 || box.Right() > screen.x || box.Bottom() > screen.y) return false;
    return !isTaken(box);
}

// Gives the corner nearest to this one at which the widget stays as far from the edges as it has to.
vec2 Follower::Inside(vec2 corner, vec2 size) const {
    if (keepInside.left < 0) return corner;
    const vec2 screen = Interface::GetSize();
    const Rect room = keepInside.Inside({0, 0, screen.x, screen.y});
    const vec2 low(room.x, room.y), high(room.Right(), room.Bottom());
    return glm::clamp(corner, low, glm::max(high - size, low));
}

static vec2 Turned(vec2 away, float radians) {
    const float cosine = std::cos(radians), sine = std::sin(radians);
    return {away.x * cosine - away.y * sine, away.x * sine + away.y * cosine};
}

// Gives the angle by which the widget must turn around the thing to a free place. Both sides are tried, first
// the one towards the nearer edge of the screen. A new place needs some extra room, so that a nodding head
// doesn't make the widget jump.
float Follower::TurnToFree(vec2 thing, vec2 away, vec2 size) const {
    constexpr int most = 14;
    constexpr float spare = 6;  // design pixels
    const float step = glm::radians(thing.x < Interface::GetSize().x / 2 ? -15.f : 15.f);
    for (int i = 0; i <= most; ++i) {
        const float turn = step * float((i + 1) / 2) * (i % 2 ? 1.f : -1.f);
        const vec2 corner = Inside(thing + Turned(away, turn) - size / 2.f, size);
        const Rect box{corner.x, corner.y, size.x, size.y};
        if (IsFree(turn == wantedTurn_ ? box : box.Grown(spare))) return turn;
    }
    return 0;
}

// Gives how far the widget moves aside: to the right of the thing, or to the left near the right edge of the
// screen. It goes back to the right only with some extra room, so that a nodding head doesn't make it jump.
float Follower::StepAside(float middle, float width) {
    constexpr float spare = 30;  // design pixels
    const float edge = Interface::GetSize().x - std::max(keepInside.right, 0.f);
    isLeft_ = middle + beside + width > edge - (isLeft_ ? spare : 0);
    return (isLeft_ ? -1.f : 1.f) * (beside + width / 2);
}

void Follower::LateUpdate() {
    constexpr float turnsPerSecond = 12;  // how fast it comes nearer to the wanted turn
    const Camera* camera = Camera::Main();
    Widget& widget = GetObject().NeedComponent<Widget>();
    if (!camera || !target) return;
    const vec3 seen = camera->WorldToScreen(target->GetPosition() + vec3(0, above, 0));
    widget.alpha = seen.z > 0 ? 1 : 0;
    if (seen.z <= 0) return;
    const vec2 size = widget.GetSize();
    vec2 corner = vec2(seen) / Interface::GetScale() - size * vec2(.5f, 1);
    if (beside > 0) corner.x += StepAside(corner.x + size.x / 2, size.x);
    if (isTaken) {
        const vec2 thing = vec2(camera->WorldToScreen(target->GetPosition())) / Interface::GetScale();
        const vec2 away = corner + size / 2.f - thing;
        wantedTurn_ = TurnToFree(thing, away, size);
        turn_ = Between(turn_, wantedTurn_, turnsPerSecond * Time::RealDelta());
        corner = thing + Turned(away, turn_) - size / 2.f;
    }
    widget.offset = Inside(corner, size);
}

}  // namespace platform
