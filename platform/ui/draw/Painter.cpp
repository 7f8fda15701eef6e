/*
 * Turns boxes, rings, shadows, pies, lines, pictures and texts into textured quads in a DrawList.
 * Coordinates come in units that scale_ turns into pixels; the state then says where they land and
 * what cuts them. Shapes with corners or soft edges go through Patch, single rectangles through
 * Plain, and both end in Quad, which applies the state and hands vertices to the list. A vertex
 * has a colour, a place in a picture and a place in a mark that tells the coverage, so fills,
 * letters and images share one kind of quad. A change of state affects only what is drawn after
 * it.
 */
#include "platform/ui/draw/Painter.h"

#include <glm/trigonometric.hpp>

#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/ui/draw/Icons.h"
#include "platform/ui/draw/Stock.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {
namespace {

constexpr float pi = 3.14159265f;
constexpr int largestInAtlas = 640;  // pixels; a picture in the atlas is at most twice as wide and high

// Red goes into the lowest byte and alpha into the highest. Parts are first limited to 0 to 1, and
// the added .5 rounds to the nearest step: .5 becomes 127.5 + .5 = 128.
std::uint32_t Packed(Colour colour) {
    const auto byte = [](float part) { return std::uint32_t(std::clamp(part, 0.f, 1.f) * 255 + .5f); };
    return byte(colour.r) | byte(colour.g) << 8 | byte(colour.b) << 16 | byte(colour.a) << 24;
}

// Blends each byte by itself, because arithmetic on the whole number would carry from one channel
// into the next. `t` must lie between 0 and 1 for the same reason. A byte going from 0 to 200 at t
// = .25 becomes 50.
std::uint32_t Mixed(std::uint32_t a, std::uint32_t b, float t) {
    if (a == b) return a;
    std::uint32_t mixed = 0;
    for (int shift = 0; shift < 32; shift += 8) {
        const float from = float(a >> shift & 255), to = float(b >> shift & 255);
        mixed |= std::uint32_t(from + (to - from) * t + .5f) << shift;
    }
    return mixed;
}

// The grey flag is not blended but taken from `a`, which is enough because Quad gives the same
// flag to all four corners.
DrawList::Vertex Mixed(const DrawList::Vertex& a, const DrawList::Vertex& b, float t) {
    return {glm::mix(a.position, b.position, t), glm::mix(a.picture, b.picture, t),
            glm::mix(a.mark, b.mark, t), Mixed(a.colour, b.colour, t), a.grey};
}

// Cuts an upright quad to the part between `low` and `high` on one axis. Gives false if nothing is left.
bool Cut(DrawList::Vertex (&corners)[4], int axis, float low, float high) {
    // For each axis, the corners of the two edges along it. The corner with the smaller coordinate is first.
    const int pairs[2][2][2] = {{{0, 1}, {3, 2}}, {{0, 3}, {1, 2}}};
    // Both edges are cut at the same limits, so the quad stays upright and can be cut along the
    // other axis next.
    for (const auto& [from, to] : pairs[axis]) {
        DrawList::Vertex &a = corners[from], &b = corners[to];
        const float start = a.position[axis], length = b.position[axis] - start;
        if (length <= 0 || start >= high || start + length <= low) return false;
        // Keep copies, because `a` may move before `b` is worked out, and both fractions refer to
        // the uncut edge. An edge from 10 to 30, cut to 15 and 25, gives t = .25 and t = .75.
        const DrawList::Vertex first = a, last = b;
        if (start < low) a = Mixed(first, last, (low - start) / length);
        if (start + length > high) b = Mixed(first, last, (high - start) / length);
    }
    return true;
}

// Gives the part of a polygon on that side of a line to which the normal points.
std::vector<DrawList::Vertex> Half(const std::vector<DrawList::Vertex>& polygon, vec2 point, vec2 normal) {
    std::vector<DrawList::Vertex> kept;
    // Walks around the outline, from the last corner back to the first. A convex polygon stays
    // convex, which AddSector needs for its fans. If nothing lies on the wanted side, the result
    // is empty.
    for (std::size_t i = 0; i < polygon.size(); ++i) {
        const DrawList::Vertex &a = polygon[i], &b = polygon[(i + 1) % polygon.size()];
        const float from = glm::dot(a.position - point, normal), to = glm::dot(b.position - point, normal);
        if (from >= 0) kept.push_back(a);
        // The edge crosses the line here, so the crossing becomes a new corner. The signs differ,
        // so the divisor can't be zero. Distances of 3 and -1 give t = 3 / 4.
        if ((from < 0) != (to < 0)) kept.push_back(Mixed(a, b, from / (from - to)));
    }
    return kept;
}

// A radius beyond half of the shorter side would make neighbouring corners overlap. A box of 100
// by 20 pixels gets at most 10, which rounds its short ends fully.
float Limited(float radius, const Rect& pixels) {
    return std::min({radius, pixels.width / 2, pixels.height / 2});
}

}  // namespace

// The clip starts as the whole area, in pixels. `list` may be null: the drawing methods then
// return before they touch it, while the state can still be moved and measured.
Painter::Painter(DrawList* list, float scale, vec2 size) : list_(list), scale_(scale) {
    state.clip = {0, 0, size.x * scale, size.y * scale};
    state.accent = Style::CurrentAccent();
}

// ---------------------------------------------------------------- State

void Painter::Enter(vec2 place, vec2 offset, vec2 size, vec2 pivot, float scale, float degrees) {
    vec2 moved = offset * scale_;
    // Move by whole pixels, so that all parts of a widget move together.
    if (state.isPlain) moved = glm::round(moved);
    // Only the offset was rounded; `place` is used as it is, and Snapped rounds the final edges
    // later.
    const vec2 corner = place * scale_ + moved;
    if (scale == 1 && degrees == 0) {
        state.origin += state.turn * corner;
        return;
    }
    // The pivot is a fraction of the size, and its point must stay where it is while the rest
    // turns and grows around it. The new origin is therefore chosen so that `middle` lands on the
    // same pixel under both matrices. With a size of 100 by 40, a pivot of .5, a scale of 2 and no
    // other transform, the origin moves by (50, 20) - (100, 40) = (-50, -20).
    const vec2 middle = size * pivot * scale_;
    const float angle = glm::radians(degrees), c = std::cos(angle) * scale, s = std::sin(angle) * scale;
    const glm::mat2 turned = state.turn * glm::mat2(c, s, -s, c);
    state.origin += state.turn * (corner + middle) - turned * middle;
    state.turn = turned;
    // From here on pixels of the widget no longer match those of the screen, so rounding to whole
    // pixels is turned off and edges are smoothed by marks instead.
    state.isPlain = false;
}

// Rounds just as Enter does, so that scrolled content stays on whole pixels while nothing is
// turned or scaled.
void Painter::Shift(vec2 by) {
    vec2 pixels = by * scale_;
    if (state.isPlain) pixels = glm::round(pixels);
    state.origin += state.turn * pixels;
}

// Gives the upright rectangle around the box after turning and scaling. For a turned box this is
// larger than the box itself.
Rect Painter::ToPixels(const Rect& box) const {
    vec2 low(1e9f), high(-1e9f);
    for (const vec2 corner : {vec2(box.x, box.y), vec2(box.Right(), box.y), vec2(box.x, box.Bottom()),
                              vec2(box.Right(), box.Bottom())}) {
        const vec2 at = state.origin + state.turn * (corner * scale_);
        low = glm::min(low, at);
        high = glm::max(high, at);
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

// Can only narrow the clip, since the result is the overlap with the former one. Edges are
// rounded, so a box from 10.4 to 20.6 clips from 10 to 21. Without an overlap the size becomes 0
// instead of negative, and Quad then drops what follows.
void Painter::Clip(const Rect& box) {
    const Rect to = ToPixels(box);
    const float left = std::max(state.clip.x, std::round(to.x)),
                top = std::max(state.clip.y, std::round(to.y));
    const float right = std::min(state.clip.Right(), std::round(to.Right()));
    const float bottom = std::min(state.clip.Bottom(), std::round(to.Bottom()));
    state.clip = {left, top, std::max(right - left, 0.f), std::max(bottom - top, 0.f)};
}

void Painter::ClipRound(const Rect& box, float radius) {
    Clip(box);
    const Rect to = ToPixels(box);
    // The ratio holds both the scale of the screen and that of the state, so the radius grows
    // along with the box. An empty box would divide by zero.
    const float scale = box.width > 0 ? to.width / box.width : 1;
    // There is one mask at a time: a new one replaces the former, while a radius of 0 leaves it as
    // it was.
    if (radius > 0) state.mask = {to, std::min({radius * scale, to.width / 2, to.height / 2})};
}

// Keeps what lies in the first `turns` of a circle, clockwise from the top; .25 leaves the upper
// right quarter. From 1 on, Quad cuts nothing. The centre is turned into pixels now, so later
// moves of the origin don't shift it.
void Painter::ClipToSector(vec2 centre, float turns) {
    state.sector = turns;
    state.sectorCentre = state.origin + state.turn * (centre * scale_);
}

// Looks at the box alone. A shadow reaches farther out, so it may still be visible when this gives
// true.
bool Painter::IsClippedAway(const Rect& box) const {
    return !ToPixels(box).Overlaps(state.clip);
}

// The result is in pixels relative to the origin, as Quad expects. Edges are rounded rather than
// sizes, so boxes that share an edge meet without a gap: at scale 1.5, boxes from 0 to 3 and from
// 3 to 6 become 0 to 5 and 5 to 9. A thin box can shrink to nothing, which callers have to check.
Rect Painter::Snapped(const Rect& box) const {
    const Rect pixels{box.x * scale_, box.y * scale_, box.width * scale_, box.height * scale_};
    if (!state.isPlain) return pixels;
    const vec2 from = glm::round(state.origin + vec2(pixels.x, pixels.y));
    const vec2 to = glm::round(state.origin + vec2(pixels.Right(), pixels.Bottom()));
    return {from.x - state.origin.x, from.y - state.origin.y, to.x - from.x, to.y - from.y};
}

// Resolves a tone with the current accent and fades it by the alpha of the state. Pass each tone
// through here once, or it fades twice.
Colour Painter::Real(Tone tone) const {
    Colour colour = tone.In(state.accent);
    colour.a *= state.alpha;
    return colour;
}

// ---------------------------------------------------------------- Quads

void Painter::Quad(const vec2 (&at)[4], const vec2 (&picture)[4], const vec2 (&mark)[4],
                   const Colour (&colours)[4]) {
    // Marks are given in texels of their atlas. Pictures are too, unless a texture of its own is
    // set, whose coordinates are already fractions.
    const float markUnit = 1.f / Stock::Get().marksAtlas.GetSize();
    const float pictureUnit = texture_ ? 1 : 1.f / Stock::Get().picturesAtlas.GetSize();
    const Rect& clip = state.clip;
    DrawList::Vertex corners[4];
    vec2 low(1e9f), high(-1e9f);
    for (int i = 0; i < 4; ++i) {
        const vec2 position = state.origin + state.turn * at[i];
        corners[i] = {position, picture[i] * pictureUnit, mark[i] * markUnit, Packed(colours[i]),
                      state.isGrey ? 255u : 0u};
        low = glm::min(low, position);
        high = glm::max(high, position);
    }
    // Leave before the list is touched if the bounds don't meet the clip.
    if (high.x <= clip.x || high.y <= clip.y || low.x >= clip.Right() || low.y >= clip.Bottom()) return;
    const bool isInside =
        low.x >= clip.x && low.y >= clip.y && high.x <= clip.Right() && high.y <= clip.Bottom();
    // Cut moves corners along one axis at a time, which is right only for a quad whose edges
    // follow the axes.
    const bool isUpright =
        corners[0].position.y == corners[1].position.y && corners[0].position.x == corners[3].position.x;
    if (!isInside && isUpright &&
        !(Cut(corners, 0, clip.x, clip.Right()) && Cut(corners, 1, clip.y, clip.Bottom())))
        return;
    // Owner, texture and mask are named before the vertices, because the calls to Add below carry
    // none of them.
    list_->Begin(owner_, texture_, state.mask);
    if (state.sector < 1)
        AddSector(corners);
    else
        list_->Add(corners);
}

void Painter::AddSector(const DrawList::Vertex (&corners)[4]) {
    // The list takes quads, so each triangle of the fan repeats its last corner. Polygons with
    // fewer than three corners add nothing.
    const auto add = [&](const std::vector<DrawList::Vertex>& polygon) {
        for (std::size_t i = 2; i < polygon.size(); ++i)
            list_->Add({polygon[0], polygon[i - 1], polygon[i], polygon[i]});
    };
    const std::vector<DrawList::Vertex> whole(corners, corners + 4);
    const float angle = state.sector * 2 * pi;
    // `beforeEnd` points to the side of the end line that the clockwise sweep reaches before it.
    // For .25 turns it is (0, -1), so what lies above the centre is kept.
    const vec2 centre = state.sectorCentre, right(1, 0), beforeEnd(-std::cos(angle), -std::sin(angle));
    // Up to half a turn, the sector is the overlap of two half planes. A larger one isn't convex,
    // so it is drawn as the whole right half and the part of the left half that comes before the
    // end. At .75 turns the latter is the lower left quarter.
    if (state.sector <= .5f) return add(Half(Half(whole, centre, right), centre, beforeEnd));
    add(Half(whole, centre, right));
    add(Half(Half(whole, centre, -right), centre, beforeEnd));
}

// Both ends are the same texel, so stretching the source over a shape shows nothing but the colour
// of the vertices.
Painter::Source Painter::White() const {
    const vec2 white = Stock::Get().White();
    return {white, white};
}

void Painter::Plain(const Rect& r, Colour top, Colour bottom, const Source& source, vec2 markFrom,
                    vec2 markTo) {
    // The corners run clockwise from the upper left. Cut relies on this order.
    Quad({{r.x, r.y}, {r.Right(), r.y}, {r.Right(), r.Bottom()}, {r.x, r.Bottom()}},
         {source.from, {source.to.x, source.from.y}, source.to, {source.from.x, source.to.y}},
         {markFrom, {markTo.x, markFrom.y}, markTo, {markFrom.x, markTo.y}}, {top, top, bottom, bottom});
}

// Draws a box as nine pieces: the corners keep their size, while the edges and the middle are stretched.
// A hollow box has no middle.
void Painter::Patch(const Rect& r, const Corner4& corners, vec2 extent, Colour top, Colour bottom,
                    const Source& source, bool isHollow) {
    // Marks::Get gives rings and corners a margin of 1 and shadows one of at least 2, so the
    // margin tells them apart.
    const bool isSoft = corners.marks[0]->margin > 1;
    // Crisp boxes on whole pixels need nothing outside their edge. Turned ones get one pixel more,
    // in which the edge can fade out.
    const float margin = isSoft ? corners.marks[0]->margin : state.isPlain ? 0 : 1;
    const float xs[4] = {r.x - margin, r.x + extent.x, r.Right() - extent.x, r.Right() + margin};
    const float ys[4] = {r.y - margin, r.y + extent.y, r.Bottom() - extent.y, r.Bottom() + margin};
    const auto part = [](float at, float from, float length) {
        return length > 0 ? (at - from) / length : 0;
    };
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column) {
            if (isHollow && row == 1 && column == 1) continue;
            const float left = xs[column], right = xs[column + 1], up = ys[row], down = ys[row + 1];
            // Pieces vanish when the corners already fill the box, as with a disc.
            if (right - left < 1e-3f || down - up < 1e-3f) continue;
            // Marks are in the order upper left, upper right, lower right, lower left. Pieces
            // between two corners use the left or the upper one, which must therefore share the
            // extent of its neighbour.
            const CornerMark& mark = *corners.marks[row == 2 ? (column == 2 ? 2 : 3) : (column == 2 ? 1 : 0)];
            // Gives the texel for a position. Middle pieces stay on the innermost texel, which
            // stands for everything farther inside; the last piece counts from the far edge, which
            // turns the bitmap over. With a margin of 1 and a density of 1, the edge of the box is
            // at texel 1, and 8 pixels further in is texel 9.
            const auto along = [&](int piece, float from, float to, float at) {
                if (piece == 1) return mark.inside;
                return ((piece == 0 ? at - from : to - at) + mark.margin) * mark.density;
            };
            const auto colour = [&](float y) {
                // The gradient is measured over the whole box, not over the piece, so it runs on
                // evenly through the three rows. The limit keeps the margin at the end colours.
                return top == bottom ? top : Mix(top, bottom, std::clamp(part(y, r.y, r.height), 0.f, 1.f));
            };
            const auto texel = [&](float x, float y) {
                return source.from +
                       (source.to - source.from) * vec2(part(x, r.x, r.width), part(y, r.y, r.height));
            };
            const float u0 = along(column, r.x, r.Right(), left), u1 = along(column, r.x, r.Right(), right);
            const float v0 = along(row, r.y, r.Bottom(), up), v1 = along(row, r.y, r.Bottom(), down);
            Quad({{left, up}, {right, up}, {right, down}, {left, down}},
                 {texel(left, up), texel(right, up), texel(right, down), texel(left, down)},
                 {mark.at + vec2(u0, v0), mark.at + vec2(u1, v0), mark.at + vec2(u1, v1),
                  mark.at + vec2(u0, v1)},
                 {colour(up), colour(up), colour(down), colour(down)});
        }
}

// ---------------------------------------------------------------- Shapes

void Painter::Fill(const Rect& box, const Corners& corners, Tone top, Tone bottom, const Source& source) {
    if (!list_) return;
    const Rect r = Snapped(box);
    if (r.width <= 0 || r.height <= 0) return;
    const Colour from = Real(top), to = Real(bottom);
    if (from.a <= 0 && to.a <= 0) return;
    Marks& marks = Stock::Get().marks;
    const float radii[4] = {corners.topLeft, corners.topRight, corners.bottomRight, corners.bottomLeft};
    float largest = 0;
    for (const float radius : radii) largest = std::max(largest, Limited(radius * scale_, r));
    // Square corners on whole pixels need no smoothing, so one quad does. When turned, even a
    // square box goes on to Patch for its soft edges.
    if (largest <= 0 && state.isPlain) return Plain(r, from, to, source, marks.Solid(), marks.Solid());
    // The four bitmaps share one extent, because the pieces of Patch have common borders. At least
    // 1 keeps a texel of edge for square corners.
    const float extent = std::ceil(std::max(largest, 1.f));
    Corner4 all;
    // The pointers stay valid while further marks are added, because an unordered_map doesn't move
    // its elements. Only Marks::Clear ends them, so it must not run before Patch is done.
    for (int i = 0; i < 4; ++i) all.marks[i] = &marks.Corner(Limited(radii[i] * scale_, r), extent);
    Patch(r, all, glm::min(vec2(extent), vec2(r.width, r.height) / 2.f), from, to, source, false);
}

void Painter::Box(const Rect& box, const Corners& corners, Tone top, Tone bottom) {
    Fill(box, corners, top, bottom, White());
}

void Painter::Ring(const Rect& box, const Corners& corners, float width, Tone tone) {
    if (!list_) return;
    const Rect r = Snapped(box);
    const Colour colour = Real(tone);
    if (r.width <= 0 || r.height <= 0 || width <= 0 || colour.a <= 0) return;
    // Whole pixels keep a line evenly sharp, and at least one keeps it visible: a width of .3
    // pixels would round to 0.
    const float line = state.isPlain ? std::max(std::round(width * scale_), 1.f) : width * scale_;
    const float radii[4] = {corners.topLeft, corners.topRight, corners.bottomRight, corners.bottomLeft};
    // The bitmap must reach past the inner side of the line, so that its innermost texels are
    // clear and the line fades there too.
    float largest = line + 1;
    for (const float radius : radii) largest = std::max(largest, Limited(radius * scale_, r));
    const float extent = std::ceil(largest);
    Corner4 all;
    for (int i = 0; i < 4; ++i)
        all.marks[i] = &Stock::Get().marks.Ring(Limited(radii[i] * scale_, r), line, extent);
    Patch(r, all, glm::min(vec2(extent), vec2(r.width, r.height) / 2.f), colour, colour, White(), true);
}

// Real applies the alpha of the state once more, so at .5 the shadow has .5 * .5 * .5 = .125 of
// its full strength.
void Painter::Shadow(const Rect& box, const Corners& corners, const Style::Shadow& shadow) {
    if (!list_) return;
    const Rect r = Snapped({box.x, box.y + shadow.down, box.width, box.height});
    // While the box is transparent, its shadow is even more so, because it would be seen through the box.
    const Colour colour = Real(Style::shadow.Alpha(shadow.alpha * state.alpha * state.alpha));
    if (r.width <= 0 || r.height <= 0 || colour.a <= 0) return;
    const float blur = shadow.blur * scale_,
                radii[4] = {corners.topLeft, corners.topRight, corners.bottomRight, corners.bottomLeft};
    float largest = 0;
    for (const float radius : radii) largest = std::max(largest, Limited(radius * scale_, r));
    // Marks uses half of the blur as sigma, so 1.5 times the blur is three sigma, where the inner
    // falloff ends. A radius of 8 and a blur of 20 pixels give an extent of 38.
    const float extent = std::ceil(largest + 1.5f * blur);
    Corner4 all;
    for (int i = 0; i < 4; ++i)
        all.marks[i] = &Stock::Get().marks.Shadow(Limited(radii[i] * scale_, r), blur, extent);
    // Leave out the middle, because the box covers it.
    Patch(r, all, glm::min(vec2(extent), vec2(r.width, r.height) / 2.f), colour, colour, White(), true);
}

void Painter::Disc(vec2 centre, float radius, Tone tone) {
    Box({centre.x - radius, centre.y - radius, 2 * radius, 2 * radius}, round, tone);
}

// Angles are in turns, clockwise from the top. The shape is built from narrow quads instead of a
// mark, so no bitmap is needed for each angle.
void Painter::Pie(vec2 centre, float inner, float outer, float from, float to, Tone tone) {
    if (!list_) return;
    const Colour colour = Real(tone), clear = colour.WithAlpha(0);
    if (to <= from || outer <= 0 || colour.a <= 0) return;
    const vec2 middle = centre * scale_, solid = Stock::Get().marks.Solid();
    const Source white = White();
    const float radius = outer * scale_, hole = inner * scale_, soft = .5f;
    // The count grows with the root of the radius, which keeps the gap between chord and arc at
    // about .03 pixels for large and small pies alike. A full circle with a radius of 25 pixels
    // gets 60 steps.
    const int steps = std::max(2, int(std::ceil((to - from) * std::sqrt(radius) * 12)));
    const auto point = [&](float turns, float distance) {
        return middle + distance * vec2(std::sin(turns * 2 * pi), -std::cos(turns * 2 * pi));
    };
    // Each step has a solid part. Strips that fade out over one pixel smooth its outer rim, and its inner rim
    // if there is a hole.
    const struct {
        float near, far;
        Colour inside, outside;
    } strips[] = {{std::max(hole - soft, 0.f), hole + soft, clear, colour},
                  {hole > 0 ? hole + soft : 0, radius - soft, colour, colour},
                  {radius - soft, radius + soft, colour, clear}};
    for (int i = 0; i < steps; ++i) {
        const float a = from + (to - from) * i / steps, b = from + (to - from) * (i + 1) / steps;
        // With radii of 10 and 20 pixels the strips span 9.5 to 10.5, 10.5 to 19.5 and 19.5 to
        // 20.5. The first is left out if there is no hole, and the middle one if the ring is too
        // thin for it.
        for (const auto& strip : strips)
            if ((hole > 0 || &strip != strips) && strip.far > strip.near)
                Quad({point(a, strip.far), point(b, strip.far), point(b, strip.near), point(a, strip.near)},
                     {white.from, white.from, white.from, white.from}, {solid, solid, solid, solid},
                     {strip.outside, strip.outside, strip.inside, strip.inside});
    }
}

void Painter::Line(vec2 from, vec2 to, float width, Tone tone) {
    const vec2 a = from * scale_, b = to * scale_, along = b - a;
    const float length = glm::length(along);
    if (length <= 0) return;
    // Draw a box with round ends, turned into the direction of the line.
    const State before = state;
    const vec2 x = along / length;
    // Moves the origin sideways by half the width, so that the line runs through the middle of the
    // box. A zero length has returned above, since it has no direction to divide out.
    state.origin += state.turn * (a - vec2(-x.y, x.x) * (width * scale_ / 2));
    state.turn = state.turn * glm::mat2(x, vec2(-x.y, x.x));
    state.isPlain = false;
    // Box scales by itself, so the length goes back to units. The round ends reach half a width
    // past both points: a line of length 50 and width 4 spans -2 to 52.
    Box({-width / 2, 0, length / scale_ + width, width}, round, tone);
    state = before;
}

// ---------------------------------------------------------------- Pictures

void Painter::Picture(const std::shared_ptr<platform::Picture>& picture, const Rect& box,
                      const Corners& corners, PictureFit fit, Tone tint) {
    if (!list_ || !picture || picture->IsEmpty() || box.width <= 0 || box.height <= 0) return;
    const vec2 whole(picture->GetSize());
    Rect target = box;
    // The size of the whole picture in pixels of the screen, and how much of it is shown; 1 means all.
    vec2 size = vec2(box.width, box.height) * scale_, shown(1);
    // Cover takes the larger factor and cuts off what sticks out; otherwise the smaller one
    // shrinks the target inside the box, and the corners are rounded on that target. A picture of
    // 200 by 100 in a box of 100 by 100 shows its middle half with Cover, and else becomes 100 by
    // 50, moved down by 25.
    if (fit != PictureFit::Stretch) {
        const vec2 factors = vec2(box.width, box.height) / whole;
        const float factor =
            fit == PictureFit::Cover ? std::max(factors.x, factors.y) : std::min(factors.x, factors.y);
        const vec2 fitted = whole * factor;
        size = fitted * scale_;
        if (fit == PictureFit::Cover)
            shown = vec2(box.width, box.height) / fitted;
        else
            target = {box.x + (box.width - fitted.x) / 2, box.y + (box.height - fitted.y) / 2, fitted.x,
                      fitted.y};
    }
    const ivec2 pixels = glm::clamp(ivec2(glm::round(size)), ivec2(1), ivec2(2 * largestInAtlas));
    const Sprite& sprite = Stock::Get().Scaled(picture, pixels);
    // Measured on the sprite, since the limit above may have made it smaller than `size`. Half of
    // the hidden part goes on each side.
    const vec2 cut = sprite.size * (1.f - shown) / 2.f;
    Fill(target, corners, tint, tint, {sprite.at + cut, sprite.at + sprite.size - cut});
}

void Painter::Picture(const std::shared_ptr<const Texture>& texture, const Rect& box, const Corners& corners,
                      const Rect& part, Tone tint) {
    if (!list_ || !texture) return;
    // Quad reads this member for the units and the batch. It is set only around Fill, because
    // later quads take their pictures from the atlas again.
    texture_ = texture;
    Source source{{part.x, part.y}, {part.Right(), part.Bottom()}};
    if (dynamic_cast<const RenderTexture*>(texture.get())) {  // render textures are upside down
        source.from.y = 1 - source.from.y;
        source.to.y = 1 - source.to.y;
    }
    Fill(box, corners, tint, tint, source);
    texture_ = nullptr;
}

void Painter::Sliced(const std::shared_ptr<platform::Picture>& picture, const Rect& box, const Sides& edges,
                     Tone tint) {
    if (!list_ || !picture || picture->IsEmpty()) return;
    // The picture is scaled for the screen alone, not for the box, so the edges keep their
    // thickness however large the box is.
    const ivec2 pixels = glm::max(ivec2(glm::round(vec2(picture->GetSize()) * scale_)), ivec2(1));
    const Sprite& sprite = Stock::Get().Scaled(picture, pixels);
    const Rect r = Snapped(box);
    const Colour colour = Real(tint);
    const vec2 solid = Stock::Get().marks.Solid();
    const float xs[4] = {r.x, r.x + edges.left * scale_, r.Right() - edges.right * scale_, r.Right()};
    const float ys[4] = {r.y, r.y + edges.top * scale_, r.Bottom() - edges.bottom * scale_, r.Bottom()};
    // At scale 2, a picture 30 wide with edges of 10 is cut at 0, 20, 40 and 60 texels. In a box
    // 100 wide these go to 0, 20, 180 and 200 pixels, so only the middle is stretched.
    const float us[4] = {0, edges.left * scale_, sprite.size.x - edges.right * scale_, sprite.size.x};
    const float vs[4] = {0, edges.top * scale_, sprite.size.y - edges.bottom * scale_, sprite.size.y};
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            if (xs[column + 1] > xs[column] && ys[row + 1] > ys[row])
                Plain({xs[column], ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]}, colour,
                      colour,
                      {sprite.at + vec2(us[column], vs[row]), sprite.at + vec2(us[column + 1], vs[row + 1])},
                      solid, solid);
}

// ---------------------------------------------------------------- Signs and texts

void Painter::Put(const Sprite& sprite, vec2 corner, vec2 size, Colour colour) {
    if (size.x <= 0) return;
    const Rect r{corner.x, corner.y, size.x, size.y};
    const vec2 from = sprite.at, to = sprite.at + sprite.size;
    // Here the sprite is the picture and the mark is solid. In the other case the sprite is the
    // mark, and the colour shines through its coverage.
    if (sprite.hasColours) {  // a sprite with its own colours takes only the alpha
        const vec2 solid = Stock::Get().marks.Solid();
        const Colour white{1, 1, 1, colour.a};
        Plain(r, white, white, {from, to}, solid, solid);
    } else {
        Plain(r, colour, colour, White(), from, to);
    }
}

void Painter::Icon(std::string_view name, vec2 centre, float size, Tone tone, float line) {
    if (!list_ || name.empty()) return;
    const Icons::Sign sign = Icons::Find(name);
    const Colour colour = Real(tone);
    if (colour.a <= 0) return;
    const Sprite& sprite = sign.isGlyph ? Stock::Get().Glyph(sign.text, size * scale_, line)
                                        : Stock::Get().Emoji(sign.text, size * scale_);
    vec2 at = centre * scale_;
    // The centre is rounded on the screen, not relative to the origin, which may itself lie
    // between pixels.
    if (state.isPlain) at = glm::round(state.origin + at) - state.origin;
    Put(sprite, at + sprite.offset, sprite.size, colour);
}

void Painter::Text(const TextBlock& text, vec2 at, Tone tone) {
    if (!list_) return;
    const Colour plain = Real(tone);
    Stock& stock = Stock::Get();
    for (const TextBlock::Glyph& glyph : text.Glyphs()) {
        if (glyph.isSpace) continue;
        Colour colour = plain;
        if (glyph.hasTone) colour = Real(glyph.tone);
        if (colour.a <= 0) continue;
        if (!glyph.font) {
            // A glyph without a font is an icon within the text. It is centred on its advance, .35
            // of its size above the base line. Icon scales and resolves the tone itself, so it
            // gets units and a tone, not pixels and a colour.
            Icon(text.IconOf(glyph), at + glyph.position + vec2(glyph.advance / 2, -glyph.size * .35f),
                 glyph.size, glyph.hasTone ? glyph.tone : tone);
            continue;
        }
        vec2 pen = (at + glyph.position) * scale_;
        int quarter = 0;
        if (state.isPlain) {  // base lines are at whole pixels, letters along them at quarters of a pixel
            const vec2 real = state.origin + pen;
            // Rounds to the nearest quarter, which may carry into the next pixel: 10.37 becomes
            // 10.25 with quarter 1, while 10.9 becomes 11 with quarter 0. The quarter goes to the
            // bitmap and the whole pixel to the pen.
            const float x = std::floor(real.x * 4 + .5f) / 4;
            quarter = int((x - std::floor(x)) * 4);
            pen = vec2(std::floor(x), std::round(real.y)) - state.origin;
        }
        const Sprite& sprite = stock.Letter(*glyph.font, glyph.id, glyph.size * scale_, quarter);
        if (sprite.size.x <= 0) continue;
        vec2 corner = pen + sprite.offset;
        // The offset of the sprite may be a fraction, so round again to put its texels exactly on
        // pixels.
        if (state.isPlain) corner = glm::round(state.origin + corner) - state.origin;
        Put(sprite, corner, sprite.size, colour);
    }
}

// Centres in height only; the text begins at the left edge. Text higher than the box sticks out
// equally above and below.
void Painter::TextInMiddle(const TextBlock& text, const Rect& box, Tone tone) {
    Text(text, {box.x, box.y + (box.height - text.GetSize().y) / 2}, tone);
}

void Painter::TextInCentre(const TextBlock& text, const Rect& box, Tone tone) {
    TextInMiddle(text, {box.x + (box.width - text.GetSize().x) / 2, box.y, box.width, box.height}, tone);
}

}  // namespace platform
