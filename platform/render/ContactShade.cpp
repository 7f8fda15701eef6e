/*
 * Keeps a grid of cells over a room, with the colour of nearby surfaces and how much they darken,
 * and sends it to shaders as a 3D texture. Frame sets up the grid and must come before the rest.
 * StillOnesChanged only notes boxes; Update then recomputes those parts of `still_`, lays the
 * moving balls over them in `now_`, and uploads what has changed. `still_` never contains balls,
 * so last frame's can be wiped by copying from it.
 */
#include "platform/render/ContactShade.h"

#include <epoxy/gl.h>

#include <array>
#include <glm/gtc/matrix_transform.hpp>

#include "platform/render/Gpu.h"
#include "platform/render/Model.h"
#include "platform/render/Shader.h"

namespace platform {

using glm::ivec3;

namespace {
// Together the steps make 4, the farthest that blurring carries a value along an axis. `blurReach`
// must not be less than this sum, or the edges of recomputed regions would show.
constexpr int blurSteps[] = {1, 1, 2};  // for each round of blurring, the cells to both sides
constexpr int blurReach = 4;
constexpr float mostCells = 300'000;

// For each byte of a colour, the amount of light that it stands for.
const std::array<float, 256> light = [] {
    // Raised to the power 2.2, a byte of 128 gives about .22, not .5. Averages are taken of such
    // values.
    std::array<float, 256> all;
    for (std::size_t i = 0; i < all.size(); ++i) all[i] = std::pow(float(i) / 255, 2.2f);
    return all;
}();
}  // namespace

ContactShade::~ContactShade() {
    Gpu::Free(Gpu::Kind::Texture, texture_);
}

void ContactShade::Frame(const Box& room) {
    // Calling this again with the same room costs nothing and keeps the cells.
    if (room.low == room_.low && room.high == room_.high) return;
    room_ = room;
    const vec3 size = room.Size();
    // Picks the cell size that gives about `mostCells`, but not below .08. A room of 300 cubic
    // metres gets cells of about .1; one of 60 would get .058 and is held at .08.
    cell_ = std::max(.08f, std::cbrt(size.x * size.y * size.z / mostCells));
    size_ = ivec3(glm::ceil(size / cell_));
    still_.assign(std::size_t(size_.x) * size_.y * size_.z, glm::u8vec4(0));
    now_ = still_;
    // The texture's name is made once; a new room only gives it new storage.
    if (!texture_) glGenTextures(1, &texture_);
    glBindTexture(GL_TEXTURE_3D, texture_);
    glTexImage3D(GL_TEXTURE_3D, 0, GL_RGBA8, size_.x, size_.y, size_.z, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 nullptr);
    for (const GLenum name : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
        glTexParameteri(GL_TEXTURE_3D, name, GL_LINEAR);
    // Without this, filtering at a wall would mix in cells from the opposite side.
    for (const GLenum name : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T, GL_TEXTURE_WRAP_R})
        glTexParameteri(GL_TEXTURE_3D, name, GL_CLAMP_TO_EDGE);
    // Marks the whole room, so that the next Update fills it.
    changes_ = {room};
    lively_ = {ivec3(0), ivec3(0)};  // the old cells belonged to another room
}

void ContactShade::StillOnesChanged(const Box& where) {
    // A change reaches `blurReach` cells by blurring and one more because a crumb is shared among
    // neighbouring cells. Boxes too far outside the room are dropped.
    if (!Cells(where, blurReach + 1).IsEmpty()) changes_.push_back(where);
}

// `from` is included and `to` is not, and both are kept within the grid. With cells of .1 and a
// room from 0, a box from .25 to .55 covers cells 2 to 5; a margin of 1 gives from = 1 and to = 7.
ContactShade::Region ContactShade::Cells(const Box& box, int margin) const {
    return {glm::clamp(ivec3(glm::floor((box.low - room_.low) / cell_)) - margin, ivec3(0), size_),
            glm::clamp(ivec3(glm::floor((box.high - room_.low) / cell_)) + margin + 1, ivec3(0), size_)};
}

void ContactShade::Update(std::span<Solid* const> solids) {
    Region fresh{size_, ivec3(0)};
    if (!changes_.empty()) {
        // One box around all changes, so two small changes at opposite ends recompute what lies
        // between them too.
        Box all = changes_[0];
        for (const Box& box : changes_)
            all.low = glm::min(all.low, box.low), all.high = glm::max(all.high, box.high);
        changes_.clear();
        fresh = Cells(all, blurReach + 1);
        if (!fresh.IsEmpty()) MakeStill(solids, fresh);
    }
    // Puts back the cells without balls, a row along x at a time.
    const auto copy = [&](const Region& region) {
        for (int z = region.from.z; z < region.to.z; ++z)
            for (int y = region.from.y; y < region.to.y; ++y)
                std::copy_n(&still_[std::size_t(Index({region.from.x, y, z}))], region.to.x - region.from.x,
                            &now_[std::size_t(Index({region.from.x, y, z}))]);
    };
    // Starts inside out, so that the first ball's region replaces both ends.
    Region lively{size_, ivec3(0)};
    std::vector<std::pair<const Solid::Ball*, float>> balls;  // with how much is seen of them
    for (const Solid* solid : solids)
        for (const Solid::Ball& ball : solid->seenBalls)
            if (ball.radius > .03f && solid->alpha > 0) {
                // The margin of .25 is more than AddBall needs, whose reach is .6 of the radius
                // plus .13. A cell outside this region would be changed but not uploaded or wiped
                // later.
                const Region region =
                    Cells({ball.centre - ball.radius - .25f, ball.centre + ball.radius + .25f}, 1);
                if (region.IsEmpty()) continue;
                lively.from = glm::min(lively.from, region.from), lively.to = glm::max(lively.to, region.to);
                balls.push_back({&ball, solid->alpha});
            }
    // Both copies must come before the balls are added, or they would wipe them. Cells outside
    // these two regions hold no balls and need no copy.
    if (!fresh.IsEmpty()) copy(fresh);
    if (!lively_.IsEmpty()) copy(lively_);
    for (const auto& [ball, alpha] : balls) AddBall(*ball, alpha);
    // The old region is uploaded as well, so that the shade disappears where a ball has left.
    for (const Region& region : {lively_, lively, fresh})
        if (!region.IsEmpty()) Upload(region);
    lively_ = lively;
}

// Works out the darkness around things that stand still: adds their crumbs (small pieces of their surfaces)
// to the cells, then blurs the cells.
void ContactShade::MakeStill(std::span<Solid* const> solids, Region region) {
    // Works on a larger part than is written, because blurring the edge of `region` draws on cells
    // beyond it.
    const ivec3 from = glm::max(region.from - blurReach, ivec3(0)),
                to = glm::min(region.to + blurReach, size_);
    const ivec3 size = to - from;
    const auto index = [&](ivec3 c) { return std::size_t((c.z * size.y + c.y) * size.x + c.x); };
    std::vector<vec4> cells(std::size_t(size.x) * size.y * size.z, vec4(0)), before(cells.size());
    struct Node {      // one node of a model
        mat4 toCells;  // from a crumb's coordinates to cells
        float area;    // of the largest crumb, in cells
    };
    std::vector<Node> nodes;
    const Box box{room_.low + vec3(from) * cell_, room_.low + vec3(to) * cell_};
    for (const Solid* solid : solids) {
        // Solids that move or cast no shadow leave nothing in the still cells.
        if (!solid->isStill || !solid->castsShadow) continue;
        if (glm::any(glm::greaterThan(solid->bounds.low, box.high)) ||
            glm::any(glm::lessThan(solid->bounds.high, box.low)))
            continue;
        const Mesh& mesh = *solid->model->mesh;
        nodes.clear();
        for (std::size_t i = 0; i < mesh.boxes.size(); ++i) {
            const mat4& place = solid->places[i];
            // The product of the three axis lengths is how much the node's matrix enlarges a
            // volume. Its power of 2/3 below stands for the area: doubled in each direction, 8
            // becomes 4.
            const float volume =
                glm::length(vec3(place[0])) * glm::length(vec3(place[1])) * glm::length(vec3(place[2]));
            // Move everything by half a cell, because a cell's value stands for its middle.
            const mat4 toCells = glm::translate(mat4(1), vec3(-.5f)) * glm::scale(mat4(1), vec3(1 / cell_)) *
                                 glm::translate(mat4(1), -box.low);
            // Crumb positions run from 0 to `whole` across the node's box; this stretches them
            // back to its real size.
            const mat4 fromCrumb = glm::scale(glm::translate(mat4(1), mesh.boxes[i].low),
                                              mesh.boxes[i].Size() / Mesh::Crumb::whole);
            nodes.push_back({toCells * place * fromCrumb, std::pow(volume, 2 / 3.f) / (cell_ * cell_) *
                                                              mesh.largestCrumb / Mesh::Crumb::whole});
        }
        for (const Mesh::Crumb& crumb : mesh.crumbs) {
            const Node& node = nodes[crumb.node];
            const vec3 at(node.toCells * vec4(crumb.position, 1));
            const float amount = crumb.area * node.area;
            const ivec3 corner(glm::floor(at));
            // All eight cells around the crumb must exist, as the loop below writes to them
            // without further checks.
            if (glm::any(glm::lessThan(corner, ivec3(0))) ||
                glm::any(glm::greaterThanEqual(corner + 1, size)))
                continue;
            const vec3 part = at - vec3(corner);
            // The colour is weighted by the amount, and w adds up the amounts, so dividing by w
            // later gives the average colour.
            const vec4 value =
                vec4(light[crumb.colour[0]], light[crumb.colour[1]], light[crumb.colour[2]], 1) * amount;
            for (int i = 0; i < 8; ++i) {
                const ivec3 step(i & 1, i >> 1 & 1, i >> 2);
                // Splits the crumb by nearness: a quarter of the way along x, the lower cell gets
                // .75 and the upper .25. The eight shares add up to 1.
                const vec3 share = glm::mix(1.f - part, part, vec3(step));
                cells[index(corner + step)] += value * (share.x * share.y * share.z);
            }
        }
    }
    // Crowded cells are cut to full darkness before they spread, and keep their average colour:
    // (2, 1, 0, 4) becomes (.5, .25, 0, 1).
    for (vec4& cell : cells)
        if (cell.w > 1) cell /= cell.w;
    for (const int step : blurSteps)
        for (int axis = 0; axis < 3; ++axis) {
            // The last result becomes the source. The old values left in `cells` are all
            // overwritten.
            before.swap(cells);
            const int stride = axis == 0 ? 1 : axis == 1 ? size.x : size.x * size.y;
            ivec3 c;
            std::size_t i = 0;
            for (c.z = 0; c.z < size.z; ++c.z)
                for (c.y = 0; c.y < size.y; ++c.y)
                    for (c.x = 0; c.x < size.x; ++c.x, ++i) {
                        // At the edge the step shrinks, down to 0 at the last cell, which then
                        // counts itself instead of reading outside.
                        const int back = std::min(step, c[axis]),
                                  forth = std::min(step, size[axis] - 1 - c[axis]);
                        cells[i] = before[i] * .5f + before[i - std::size_t(back * stride)] * .25f +
                                   before[i + std::size_t(forth * stride)] * .25f;
                    }
        }
    // Only `region` is stored; the cells around it lacked some of their neighbours.
    for (int z = region.from.z; z < region.to.z; ++z)
        for (int y = region.from.y; y < region.to.y; ++y)
            for (int x = region.from.x; x < region.to.x; ++x) {
                const vec4 cell = cells[index(ivec3(x, y, z) - from)];
                // Gives an almost empty cell a middle grey and avoids dividing by zero.
                const vec3 colour = cell.w > .001f ? vec3(cell) / cell.w : vec3(.5f);
                still_[std::size_t(Index({x, y, z}))] =
                    glm::u8vec4(glm::clamp(vec4(colour, cell.w), 0.f, 1.f) * 255.f + .5f);
            }
}

void ContactShade::AddBall(const Solid::Ball& ball, float alpha) {
    const float core = ball.radius * .4f, reach = ball.radius * .6f + .13f;
    const vec3 centre = (ball.centre - room_.low) / cell_;
    // Both ends are included here, unlike in a Region. For a ball outside the grid `from` passes
    // `to`, and the loops do nothing.
    const ivec3 from = glm::max(ivec3(glm::floor(centre - reach / cell_)), ivec3(0));
    const ivec3 to = glm::min(ivec3(glm::floor(centre + reach / cell_)), size_ - 1);
    ivec3 c;
    for (c.z = from.z; c.z <= to.z; ++c.z)
        for (c.y = from.y; c.y <= to.y; ++c.y)
            for (c.x = from.x; c.x <= to.x; ++c.x) {
                const float distance = glm::length(vec3(c) + .5f - centre) * cell_;
                if (distance >= reach) continue;
                const float amount = .4f * alpha * (1 - glm::smoothstep(core, reach, distance));
                glm::u8vec4& cell = now_[std::size_t(Index(c))];
                const vec4 old = vec4(cell) / 255.f;
                // Covers a part of what is still light, so overlapping balls never go beyond 1: .5
                // with an amount of .4 gives .7.
                const vec4 mixed(glm::mix(vec3(old), ball.colour, amount), old.w + (1 - old.w) * amount);
                cell = glm::u8vec4(mixed * 255.f);
            }
}

void ContactShade::Upload(Region region) {
    const ivec3 size = region.to - region.from;
    glBindTexture(GL_TEXTURE_3D, texture_);
    // The source is a piece cut out of the whole grid, so OpenGL must know the full row and layer
    // lengths to skip the rest.
    glPixelStorei(GL_UNPACK_ROW_LENGTH, size_.x);
    glPixelStorei(GL_UNPACK_IMAGE_HEIGHT, size_.y);
    glTexSubImage3D(GL_TEXTURE_3D, 0, region.from.x, region.from.y, region.from.z, size.x, size.y, size.z,
                    GL_RGBA, GL_UNSIGNED_BYTE, &now_[std::size_t(Index(region.from))]);
    // These settings are global and would spoil later uploads of other textures.
    glPixelStorei(GL_UNPACK_ROW_LENGTH, 0);
    glPixelStorei(GL_UNPACK_IMAGE_HEIGHT, 0);
}

void ContactShade::Send(const Shader& shader) const {
    shader.Set("contactFrom", room_.low);
    // The size of the grid and not of the room, as the cells were rounded up: 1 metre in cells of
    // .08 takes 13, which is 1.04.
    shader.Set("contactSize", vec3(size_) * cell_);
    shader.SetTexture("contact", GL_TEXTURE_3D, texture_, 1);
}

}  // namespace platform
