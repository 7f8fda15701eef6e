#include "platform/render/SpriteRenderer.h"

#include "platform/render/Eye.h"
#include "platform/render/FlatBatch.h"
#include "platform/render/Stamp.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(SpriteRenderer, texture, size, colour, part, facesCamera, isOnTop, order, isLit, alpha)

SpriteRenderer::SpriteRenderer() {
    isLit = false;
}

vec2 SpriteRenderer::GetSize() const {
    if (size.x > 0 && size.y > 0) return size;
    const vec2 pixels = texture ? vec2(texture->GetSize()) * vec2(part.z, part.w) : vec2(100);
    if (size.x > 0) return {size.x, size.x * pixels.y / std::max(pixels.x, 1.f)};
    if (size.y > 0) return {size.y * pixels.x / std::max(pixels.y, 1.f), size.y};
    return pixels / 100.f;
}

Box SpriteRenderer::GetBounds() const {
    const vec3 centre = GetObject().GetPosition(), scale = GetObject().GetScale();
    const vec2 half = GetSize() * .5f;
    if (facesCamera) return {centre - glm::length(half) * scale.x, centre + glm::length(half) * scale.x};
    const mat4& place = GetObject().GetMatrix();
    const vec3 reach = glm::abs(vec3(place[0])) * half.x + glm::abs(vec3(place[1])) * half.y;
    return {centre - reach, centre + reach};
}

std::uint64_t SpriteRenderer::GetStamp() const {
    if (isOnTop) return 1;
    return Stamp()
        .Add(GetObject().GetMatrix())
        .Add(texture.get())
        .Add(texture ? texture->GetChanges() : 0)
        .Add(size)
        .Add(colour)
        .Add(part)
        .Add(facesCamera)
        .Add(isLit)
        .Add(order)
        .Add(GetSeenAlpha())
        .value;
}

void SpriteRenderer::Fill(FlatBatch& batch, const Eye& eye) const {
    const mat4& place = GetObject().GetMatrix();
    const vec3 centre(place[3]);
    vec2 half = GetSize() * .5f;
    // Seen from the front, the picture's right edge is at -x.
    vec3 right = -vec3(place[0]), up(place[1]);
    if (facesCamera) {
        half *= GetObject().GetScale().x;
        right = vec3(eye.view[0][0], eye.view[1][0], eye.view[2][0]);
        up = vec3(eye.view[0][1], eye.view[1][1], eye.view[2][1]);
    }
    right *= half.x, up *= half.y;
    batch.Add({texture.get(), isLit, false, order},
              {centre - right + up, centre + right + up, centre + right - up, centre - right - up}, part,
              colour.WithAlpha(colour.a * GetSeenAlpha()), glm::dot(centre - eye.place, eye.forward));
}

}  // namespace platform
