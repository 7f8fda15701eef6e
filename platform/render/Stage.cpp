#include "platform/render/Stage.h"

#include "platform/render/Renderer.h"
#include "platform/render/Shaders.h"
#include "platform/scene/SceneObject.h"

namespace platform {

namespace {
constexpr int framesToRest = 20;  // frames without a movement, after which a thing counts as still again
constexpr std::size_t mostChanges = 20'000;
constexpr float farAway = 25;  // metres; things farther away don't enlarge the area that gets shadows

// True if the thing can darken others: it casts a shadow, or it has joints, as people do.
bool Darkens(const Solid& solid) {
    return solid.castsShadow || solid.bends;
}
bool IsFadedOut(const Solid& solid) {
    return solid.opaque.empty() && solid.seeThrough.empty();
}
}  // namespace

Stage& Stage::Get() {
    static Stage stage;
    return stage;
}

void Stage::Enter(Renderer& renderer) {
    renderers_.push_back(&renderer);
}

void Stage::Leave(Renderer& renderer) {
    std::erase(renderers_, &renderer);
    if (renderer.solid_)
        Forget(*renderer.solid_);
    else
        AddChange(renderer.seen_, ~0u, false);
    renderer.stamp_ = 0;
    // Remove the renderer at once, so that these lists never point to a destroyed one.
    std::erase(solids_, renderer.solid_.get());
    std::erase(flats_, &renderer);
}

void Stage::AddChange(const Box& box, std::uint32_t layers, bool castsShadow) {
    // Cover the box with small balls, because one ball around a long thin thing would redraw too much.
    const vec3 size = box.Size();
    const float step = std::max({size.x, size.y, size.z, .05f}) / 4;
    const glm::ivec3 counts = glm::max(glm::ivec3(glm::ceil(size / step)), 1);
    const vec3 cell = size / vec3(counts);
    for (int z = 0; z < counts.z; ++z)
        for (int y = 0; y < counts.y; ++y)
            for (int x = 0; x < counts.x; ++x)
                changes_.push_back(
                    {box.low + (vec3(x, y, z) + .5f) * cell, glm::length(cell) / 2, layers, castsShadow});
}

void Stage::AddChanges(const Solid& solid, bool withShadow) {
    const bool castsShadow = withShadow && solid.castsShadow;
    if (solid.seenBalls.empty()) AddChange(solid.seenBounds, solid.layers, castsShadow);
    for (const Solid::Ball& ball : solid.seenBalls)
        changes_.push_back({ball.centre, ball.radius, solid.layers, castsShadow});
}

void Stage::Forget(Solid& solid) {
    if (!solid.isVisible) return;
    AddChanges(solid);
    if (solid.isStill && Darkens(solid)) {
        shadow_.StillOnesChanged(solid.seenBounds);
        contact_.StillOnesChanged(solid.seenBounds);
        roomIsStale_ = true;
    }
    solid.isVisible = solid.isStill = false;
    liveOnesMoved_ |= Darkens(solid);
}

void Stage::FollowFlat(Renderer& renderer) {
    flats_.push_back(&renderer);
    const std::uint64_t stamp = renderer.GetStamp();
    if (stamp == renderer.stamp_) return;
    const std::uint32_t layers = 1u << renderer.GetObject().layer;
    if (renderer.stamp_) AddChange(renderer.seen_, layers, false);
    renderer.stamp_ = stamp;
    renderer.seen_ = renderer.GetBounds();
    AddChange(renderer.seen_, layers, false);
}

void Stage::FollowSolid(Renderer& renderer, Solid& solid) {
    if (!solid.model) return;
    renderer.Follow();
    solids_.push_back(&solid);
    const bool moved = std::exchange(solid.hasMoved, false);
    if (moved) solid.MeasureBounds();
    const bool repainted = solid.FollowLooks(renderer.GetSharedMaterials(), renderer.GetSeenAlpha());
    const bool castsOtherwise = std::exchange(solid.castsOtherwise, false);
    const std::uint32_t layers = 1u << renderer.GetObject().layer;
    const bool throwsShadow = renderer.ThrowsShadow();
    const bool differs =
        solid.castsShadow != throwsShadow || solid.isLit != renderer.isLit || solid.layers != layers;
    // Do this before the new values are set, so that the place of the old shadow is redrawn, too.
    if (differs && solid.isVisible) AddChanges(solid);
    solid.castsShadow = throwsShadow, solid.isLit = renderer.isLit;
    solid.outline = renderer.outline;
    if (!solid.isVisible) {
        solid.layers = layers;
        Appear(solid);
    } else if (moved && !repainted && !differs && !Darkens(solid) && IsFadedOut(solid)) {
        solid.seenBounds = solid.bounds;
    } else if (moved && !repainted && !differs && solid.IsNearlyAsSeen()) {
        for (const Solid::Ball& ball : solid.balls)
            changes_.push_back({ball.centre, ball.radius, layers, false});
    } else if (repainted && !moved && !differs && !castsOtherwise && !solid.bends) {
        AddChanges(solid, false);
    } else if (moved || repainted || differs) {
        AddChanges(solid);
        liveOnesMoved_ |= differs;
        if (solid.isStill && (Darkens(solid) || differs)) {
            shadow_.StillOnesChanged(solid.seenBounds);
            shadow_.StillOnesChanged(solid.bounds);
            if (moved || differs) contact_.StillOnesChanged(solid.seenBounds);
            if (moved) solid.isStill = false;  // not still again until it has rested for some frames
        }
        solid.layers = layers;
        solid.calmFrames = 0;
        See(solid);
    } else if (!solid.isStill && !solid.bends && ++solid.calmFrames > framesToRest) {
        solid.isStill = true;
        shadow_.StillOnesChanged(solid.bounds);
        contact_.StillOnesChanged(solid.bounds);
        AddChanges(solid);
    }
}

void Stage::See(Solid& solid) {
    solid.seenBounds = solid.bounds;
    solid.seenBalls = solid.balls;
    liveOnesMoved_ |= Darkens(solid);
    AddChanges(solid);
}

void Stage::Appear(Solid& solid) {
    solid.isVisible = true;
    solid.isStill = !solid.bends;
    See(solid);
    if (!solid.isStill || !Darkens(solid)) return;
    shadow_.StillOnesChanged(solid.bounds);
    contact_.StillOnesChanged(solid.bounds);
    roomIsStale_ = true;
}

// Finds the part of the world that gets shadows: a box around the things near `lookedAt` that stand
// still and cast shadows.
void Stage::FrameRoom(vec3 lookedAt) {
    const bool isInside = room_.low.x < room_.high.x &&
                          glm::all(glm::greaterThan(lookedAt, room_.low - 4.f)) &&
                          glm::all(glm::lessThan(lookedAt, room_.high + 4.f));
    if (!roomIsStale_ && isInside) return;
    roomIsStale_ = false;
    Box all{vec3(1e9f), vec3(-1e9f)};
    for (const Solid* solid : solids_) {
        const vec3 size = solid->bounds.Size();
        if (!solid->castsShadow || !solid->isStill || std::max({size.x, size.y, size.z}) > 2 * farAway)
            continue;
        if (glm::distance(solid->bounds.Centre(), lookedAt) > farAway) continue;
        all.low = glm::min(all.low, solid->bounds.low), all.high = glm::max(all.high, solid->bounds.high);
    }
    if (all.low.x > all.high.x) all = {lookedAt - 3.f, lookedAt + 3.f};
    all.low = glm::floor(all.low * 2.f - .7f) / 2.f, all.high = glm::ceil(all.high * 2.f + .7f) / 2.f;
    const auto volume = [](const Box& box) { return box.Size().x * box.Size().y * box.Size().z; };
    const bool fits = glm::all(glm::lessThanEqual(room_.low, all.low)) &&
                      glm::all(glm::greaterThanEqual(room_.high, all.high));
    if (fits && volume(room_) <= 1.5f * volume(all)) return;
    room_ = all;
    // Shadows now fall a little differently everywhere, so no View may keep a part of its last picture.
    firstChange_ = LastChange() + 1;
    changes_.clear();
}

void Stage::Follow() {
    if (changes_.size() > mostChanges) {
        const std::size_t old = changes_.size() - mostChanges / 2;
        changes_.erase(changes_.begin(), changes_.begin() + std::ptrdiff_t(old));
        firstChange_ += old;
    }
    solids_.clear(), flats_.clear();
    for (Renderer* renderer : renderers_)
        if (renderer->solid_)
            FollowSolid(*renderer, *renderer->solid_);
        else
            FollowFlat(*renderer);
}

void Stage::Refresh(vec3 eye, vec3 lookedAt, int shadowSize) {
    Follow();
    FrameRoom(lookedAt);
    lighting_ = Lighting::Now(lookedAt);
    // Draw the shadows first. A software renderer can then do this on other cores while
    // `contact_` is updated here.
    shadow_.Frame(room_, lighting_.toSun, shadowSize);
    if (lighting_.sunCastsShadows && (liveOnesMoved_ || shadow_.IsStale())) shadow_.Draw(solids_);
    contact_.Frame(room_);
    if (liveOnesMoved_ || contact_.IsStale()) contact_.Update(solids_);
    liveOnesMoved_ = false;
}

void Stage::Send(const Shader& shader, const Lighting& lighting, ShadowTaps taps) const {
    lighting.Send(shader);
    shadow_.Send(shader, lighting.sunCastsShadows, taps);
    contact_.Send(shader);
}

}  // namespace platform
