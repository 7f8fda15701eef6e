#include "platform/render/LineRenderer.h"

#include "platform/render/Eye.h"
#include "platform/render/FlatBatch.h"
#include "platform/render/Stamp.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(LineRenderer, points, width, colour, endColour, isLocal, isClosed, isOnTop, alpha)

LineRenderer::LineRenderer() {
    isLit = false;
}

std::vector<vec3> LineRenderer::Places() const {
    std::vector<vec3> places = points;
    if (isLocal)
        for (vec3& place : places) place = GetObject().ToWorld(place);
    if (isClosed && places.size() > 2) places.push_back(places.front());
    return places;
}

Box LineRenderer::GetBounds() const {
    const std::vector<vec3> places = Places();
    if (places.empty()) return {GetObject().GetPosition(), GetObject().GetPosition()};
    Box box{places[0], places[0]};
    for (const vec3 place : places) box.low = glm::min(box.low, place), box.high = glm::max(box.high, place);
    return {box.low - width, box.high + width};
}

std::uint64_t LineRenderer::GetStamp() const {
    if (isOnTop) return 1;
    Stamp stamp;
    for (const vec3 point : points) stamp.Add(point);
    if (isLocal) stamp.Add(GetObject().GetMatrix());
    return stamp.Add(width).Add(colour).Add(endColour).Add(isClosed).Add(GetSeenAlpha()).value;
}

void LineRenderer::Fill(FlatBatch& batch, const Eye& eye) const {
    const std::vector<vec3> places = Places();
    if (places.size() < 2) return;
    // Gives the way from a point to the edge of the line, as the eye sees it. This way is at a right angle to
    // the direction from the point before to the point after, so that corners have no gaps.
    const auto side = [&](std::size_t i) {
        const vec3 along = places[std::min(i + 1, places.size() - 1)] - places[i ? i - 1 : 0];
        const vec3 across = glm::cross(along, eye.place - places[i]);
        const float length = glm::length(across);
        return length > 1e-6f ? across * (width / 2 / length) : vec3(0);
    };
    const vec3 half = side(0);
    const float shown = GetSeenAlpha();
    vec3 last = half;
    for (std::size_t i = 1; i < places.size(); ++i) {
        const vec3 next = isClosed && i + 1 == places.size() ? half : side(i);
        const Colour tone = Mix(colour, endColour, (float(i) - .5f) / float(places.size() - 1));
        batch.Add({}, {places[i - 1] - last, places[i] - next, places[i] + next, places[i - 1] + last},
                  {0, 0, 1, 1}, tone.WithAlpha(tone.a * shown), glm::dot(places[i] - eye.place, eye.forward));
        last = next;
    }
}

}  // namespace platform
