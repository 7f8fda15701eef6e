#include "platform/render/ParticlePictures.h"

#include "platform/core/Math.h"
#include "platform/render/Picture.h"
#include "platform/render/Texture.h"

namespace platform::ParticlePictures {

namespace {

// Each of these functions tells how far a point is outside a shape; below 0, the point is inside. The picture
// reaches from -1 to 1 in both directions, with y upwards.
float Ball(vec2 p, vec2 centre, float radius) {
    return glm::distance(p, centre) - radius;
}

float Bar(vec2 p, vec2 from, vec2 to, float radius) {
    const vec2 along = to - from;
    const float part = std::clamp(glm::dot(p - from, along) / glm::dot(along, along), 0.f, 1.f);
    return glm::distance(p, from + along * part) - radius;
}

float Heart(vec2 p) {
    p = vec2(std::abs(p.x), p.y + .72f) / 1.45f;
    if (p.x + p.y > 1) return (glm::distance(p, vec2(.25f, .75f)) - std::sqrt(2.f) / 4) * 1.45f;
    const vec2 a = p - vec2(0, 1), b = p - .5f * std::max(p.x + p.y, 0.f);
    return std::sqrt(std::min(glm::dot(a, a), glm::dot(b, b))) * (p.x > p.y ? 1.f : -1.f) * 1.45f;
}

float Star(vec2 p) {
    const float fifth = 6.2831853f / 5, angle = std::atan2(p.x, p.y);
    const float turned = std::abs(angle - fifth * std::round(angle / fifth));
    const vec2 q = glm::length(p) * vec2(std::sin(turned), std::cos(turned));
    const vec2 tip(0, .82f), dent = .44f * vec2(std::sin(fifth / 2), std::cos(fifth / 2));
    const vec2 side = glm::normalize(dent - tip);
    return glm::dot(q - tip, vec2(-side.y, side.x)) * (side.x > 0 ? 1.f : -1.f) - .08f;
}

float Thumb(vec2 p) {
    const float hand = Bar(p, {-.05f, -.32f}, {.35f, -.32f}, .36f),
                thumb = Bar(p, {-.1f, -.1f}, {.12f, .58f}, .2f);
    return std::min({hand, thumb, Bar(p, {-.62f, -.52f}, {-.62f, -.1f}, .13f)});
}

float Note(vec2 p) {
    return std::min({Ball(p * vec2(1, 1.25f), {-.25f, -.65f}, .3f), Bar(p, {0, -.5f}, {0, .65f}, .07f),
                     Bar(p, {0, .62f}, {.42f, .3f}, .1f)});
}

float Flake(vec2 p) {
    const float sixth = 6.2831853f / 6, angle = std::atan2(p.x, p.y);
    const float turned = std::abs(angle - sixth * std::round(angle / sixth));
    const vec2 q = glm::length(p) * vec2(std::sin(turned), std::cos(turned));
    return std::min(Bar(q, {0, 0}, {0, .82f}, .07f), Bar(q, {0, .42f}, {.22f, .66f}, .06f));
}

float Solid(float outside) {
    return std::clamp(.5f - outside * 24, 0.f, 1.f);
}  // the edge is about one pixel wide

struct Shape {
    std::string_view name;
    float (*cover)(vec2);
};
const Shape shapes[] = {
    {"heart", [](vec2 p) { return Solid(Heart(p)); }},
    {"star", [](vec2 p) { return Solid(Star(p)); }},
    {"thumb", [](vec2 p) { return Solid(Thumb(p)); }},
    {"note", [](vec2 p) { return Solid(Note(p)); }},
    {"flake", [](vec2 p) { return Solid(Flake(p)); }},
    {"ring", [](vec2 p) { return Solid(std::abs(glm::length(p) - .8f) - .09f); }},
    {"spark", [](vec2 p) { return std::pow(std::max(1 - glm::length(p), 0.f), 2.f); }},
    {"smoke",
     [](vec2 p) {
         const float far = glm::length(p) + .12f * std::sin(p.x * 5 + 1) * std::sin(p.y * 6);
         return .8f * glm::smoothstep(0.f, .75f, 1 - far);
     }},
    {"bubble",
     [](vec2 p) {
         const float far = glm::length(p), shine = Solid(Ball(p, {-.3f, .35f}, .14f));
         return std::max(Solid(std::abs(far - .82f) - .05f),
                         std::max(far < .82f ? .12f + .2f * far * far : 0, shine));
     }},
};

std::shared_ptr<Texture> Draw(const Shape& shape) {
    constexpr int size = 64;
    Picture picture(ivec2(size), {1, 1, 1, 0});
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const vec2 p = (vec2(x, size - 1 - y) + .5f) / (size / 2.f) - 1.f;
            picture.Set({x, y}, {1, 1, 1, shape.cover(p)});
        }
    return std::make_shared<Texture>(picture);
}

}  // namespace

std::shared_ptr<Texture> Get(std::string_view name) {
    static std::mutex mutex;  // scenes load on their own thread
    static std::map<std::string_view, std::shared_ptr<Texture>> drawn;
    const std::lock_guard lock(mutex);
    for (const Shape& shape : shapes)
        if (shape.name == name) {
            std::shared_ptr<Texture>& texture = drawn[shape.name];
            if (!texture) texture = Draw(shape);
            return texture;
        }
    return nullptr;
}

}  // namespace platform::ParticlePictures
