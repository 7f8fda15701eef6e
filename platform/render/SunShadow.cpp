/*
 * Keeps a depth map of the scene as the sun sees it and redraws as little of it as it can. Frame
 * lays the map around the room and must come before Draw. Draw renders the still things only when
 * they are stale; otherwise it wipes the last moving things with texels from the spare map, then
 * draws the moving ones again. Both maps share one layout, so a rectangle of texels means the same
 * in either.
 */
#include "platform/render/SunShadow.h"

#include <epoxy/gl.h>

#include <glm/gtc/matrix_transform.hpp>

#include "platform/render/Gpu.h"
#include "platform/render/Shader.h"
#include "platform/render/Shaders.h"
#include "platform/render/Solid.h"

namespace platform {

SunShadow::SunShadow() = default;
SunShadow::~SunShadow() {
    Make(0);
}

// Frees both maps and, unless the size is 0, makes them anew; the destructor passes 0 just to free
// them. New textures show nothing yet, so the still things become stale.
void SunShadow::Make(int size) {
    for (unsigned* target : {map_, spare_}) {
        Gpu::Free(Gpu::Kind::Framebuffer, target[0]);
        Gpu::Free(Gpu::Kind::Texture, target[1]);
        target[0] = target[1] = 0;
        if (!size) continue;
        glGenTextures(1, &target[1]);
        glBindTexture(GL_TEXTURE_2D, target[1]);
        // Both maps need the same format, because OpenGL copies depth only between equal formats.
        glTexImage2D(GL_TEXTURE_2D, 0, GL_DEPTH_COMPONENT32F, size, size, 0, GL_DEPTH_COMPONENT, GL_FLOAT,
                     nullptr);
        for (const GLenum name : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
            glTexParameteri(GL_TEXTURE_2D, name, GL_NEAREST);
        glGenFramebuffers(1, &target[0]);
        glBindFramebuffer(GL_FRAMEBUFFER, target[0]);
        glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, target[1], 0);
        glDrawBuffer(GL_NONE);
        glReadBuffer(GL_NONE);
    }
    size_ = size;
    stillIsStale_ = true;
}

void SunShadow::Frame(const Box& room, vec3 toSun, int size) {
    if (size != size_) Make(size);
    // A new size alone ends here, too: `space_` and `extent_` are in metres, and Make has already
    // marked the still things as stale.
    if (room.low == room_.low && room.high == room_.high && toSun == toSun_) return;
    room_ = room, toSun_ = toSun;
    stillIsStale_ = true;
    // With the sun almost overhead, y as the up vector would be nearly parallel to the view, so z
    // takes its place.
    const mat4 turn = glm::lookAt(toSun, vec3(0), std::abs(toSun.y) > .99f ? vec3(0, 0, 1) : vec3(0, 1, 0));
    vec3 low(1e9f), high(-1e9f);
    for (int corner = 0; corner < 8; ++corner) {
        const vec3 p(turn * vec4(corner & 1 ? room.low.x : room.high.x, corner & 2 ? room.low.y : room.high.y,
                                 corner & 4 ? room.low.z : room.high.z, 1));
        low = glm::min(low, p), high = glm::max(high, p);
    }
    space_ = glm::translate(mat4(1), -low) * turn;
    extent_ = high - low;
    // The map is square, so the longer side counts for both: 12 by 20 m becomes 20 by 20, about 1
    // cm per texel at 2048 texels.
    extent_.x = extent_.y = std::max(extent_.x, extent_.y);
}

SunShadow::Texels SunShadow::Cover(const Box& box) const {
    vec2 low(1e9f), high(-1e9f);
    for (int corner = 0; corner < 8; ++corner) {
        const vec3 point(corner & 1 ? box.low.x : box.high.x, corner & 2 ? box.low.y : box.high.y,
                         corner & 4 ? box.low.z : box.high.z);
        const vec2 at = vec2(space_ * vec4(point, 1)) / extent_.x * float(size_);
        low = glm::min(low, at), high = glm::max(high, at);
    }
    // Leaves a margin and isn't cut to the map; `to` is exclusive. With 20 m on 2048 texels, a box
    // from 5 to 5.5 m spans 512 to 563.2 and gives 511 to 565.
    return {ivec2(low) - 1, ivec2(high) + 2};
}

// True if the box reaches into the area of the shadow map.
bool SunShadow::Sees(const Box& box) const {
    const Texels texels = Cover(box);
    return glm::all(glm::lessThan(texels.from, ivec2(size_))) &&
           glm::all(glm::greaterThan(texels.to, ivec2(0)));
}

// Changes to still things must be reported here, or their old shadows stay in the map. A mark once
// set stays until Draw.
void SunShadow::StillOnesChanged(const Box& where) {
    stillIsStale_ |= Sees(where);
}

void SunShadow::DrawSolid(const Solid& solid) {
    const int kind = solid.bends ? 2 : solid.CountPlaces() > 16 ? 1 : 0;
    if (!shaders_[kind]) {
        static constexpr const char* defines[] = {"PLACES 16", "PLACES 128", "PLACES 128\nBENDS"};
        shaders_[kind] = std::make_unique<Shader>("depth.vert", "depth.frag", defines[kind]);
    }
    if (!shaders_[kind]->Use()) return;
    shaders_[kind]->Set("sunSpace", space_);
    shaders_[kind]->Set("sunSize", extent_);
    solid.Bind();
    seen_.clear();
    for (const Solid::Run& run : solid.casting)
        solid.AddWanted(run, [this](const Box& box) { return Sees(box); }, seen_);
    for (const Solid::Run& run : seen_)
        glDrawElements(GL_TRIANGLES, run.count, GL_UNSIGNED_INT,
                       reinterpret_cast<const void*>(std::size_t(run.first) * 4));
}

// An empty `spared_` begins at 1 << 20, so it holds no rectangle inside the map. Resetting it thus
// forces a new copy.
bool SunShadow::Texels::Holds(const Texels& other) const {
    return other.IsEmpty() ||
           (glm::all(glm::lessThanEqual(from, other.from)) && glm::all(glm::greaterThanEqual(to, other.to)));
}

SunShadow::Texels SunShadow::Texels::Grown(int by, int size) const {
    return {glm::max(from - by, ivec2(0)), glm::min(to + by, ivec2(size))};
}

void SunShadow::Copy(const unsigned (&from)[2], const unsigned (&to)[2], Texels where) const {
    if (where.IsEmpty()) return;
    glBindFramebuffer(GL_READ_FRAMEBUFFER, from[0]);
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, to[0]);
    glBlitFramebuffer(where.from.x, where.from.y, where.to.x, where.to.y, where.from.x, where.from.y,
                      where.to.x, where.to.y, GL_DEPTH_BUFFER_BIT, GL_NEAREST);
}

void SunShadow::Draw(std::span<Solid* const> solids) {
    glViewport(0, 0, size_, size_);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LESS);
    glDisable(GL_SCISSOR_TEST);
    if (stillIsStale_) {
        Gpu::DrawInto(map_[0]);
        glClear(GL_DEPTH_BUFFER_BIT);
        for (const Solid* solid : solids)
            if (solid->isStill && solid->castsShadow && Sees(solid->bounds)) DrawSolid(*solid);
        // The spare may show still things as they were before, so nothing in it counts any more.
        spared_ = {};
        stillIsStale_ = false;
    } else {
        // `lively_` is still that of the last Draw and lies within `spared_`, so the spare has
        // every texel needed here.
        Copy(spare_, map_, lively_);
    }
    lively_ = {};
    std::vector<const Solid*> movers;
    for (const Solid* solid : solids) {
        if (solid->isStill || !solid->castsShadow || !Sees(solid->bounds)) continue;
        const Texels texels = Cover(solid->bounds);
        lively_.from = glm::min(lively_.from, texels.from), lively_.to = glm::max(lively_.to, texels.to);
        movers.push_back(solid);
    }
    if (movers.empty()) return;
    lively_ = lively_.Grown(0, size_);
    if (!spared_.Holds(lively_)) {
        // Copy a little more than the moving things cover, so that no new copy is needed while they move
        // only a little.
        spared_ = lively_.Grown(size_ / 32, size_);
        // Must come before the movers are drawn, while the map shows only still things. At 2048
        // texels, the margin is 64 on each side.
        Copy(map_, spare_, spared_);
    }
    Gpu::DrawInto(map_[0]);
    for (const Solid* solid : movers) DrawSolid(*solid);
}

void SunShadow::Send(const Shader& shader, bool isOn, ShadowTaps taps) const {
    shader.Set("sunSpace", space_);
    shader.Set("sunSize", extent_);
    shader.SetTexture("sunDepth", GL_TEXTURE_2D, map_[1], 0);
    shader.Set("blockerTaps", taps.blocker);
    // When shadows are off, the map is still bound and only the edge taps become 0.
    shader.Set("edgeTaps", isOn ? taps.edge : 0);
}

}  // namespace platform
