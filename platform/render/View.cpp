#include "platform/render/View.h"

#include <epoxy/gl.h>

#include "platform/core/Text.h"
#include "platform/render/Drawing.h"
#include "platform/render/DrawnCounts.h"
#include "platform/render/Gpu.h"
#include "platform/render/Material.h"
#include "platform/render/Picture.h"
#include "platform/render/Renderer.h"
#include "platform/render/Shader.h"
#include "platform/render/Shaders.h"
#include "platform/render/Solid.h"
#include "platform/render/Stage.h"
#include "platform/render/Texture.h"
#include "platform/scene/SceneObject.h"

namespace platform {

namespace {
constexpr int tileSize = 32;       // pixels
constexpr int fineTriangles = 10;  // a thing with more triangles in a tile counts as fine
constexpr float smoothReach = 5;   // pixels around a pixel that smoothing looks at
// After so many triangles, `DrawSolids` passes on the commands, so that a software renderer
// can begin to draw.
constexpr int enoughToBegin = 12000;
constexpr float contactReach = .3f;  // metres, for how far a thing darkens what is around it
// The camera glides if it moves and turns less than this in one frame: metres, and the cosine of 0.8 degrees.
// The edges in the picture are then smoothed as usual.
constexpr float gliding = .06f, glidingTurn = .9999f;

// Each of the three kinds has its own shaders: people, things of many parts, and all others.
constexpr int kinds = 3;
int KindOf(const Solid& solid) {
    return solid.bends ? 0 : solid.CountPlaces() > 16 ? 1 : 2;
}
const Shader& ShapeShader(const Solid& solid, std::string_view fragment) {
    return Shaders::Get("solid.vert", fragment,
                        Join("PLACES ", solid.CountPlaces(), solid.bends ? "\nBENDS" : ""));
}
}  // namespace

View::View() = default;

View::~View() {
    for (Target* target : {&drawn_, &finished_, &mask_}) Free(*target);
    Gpu::Free(Gpu::Kind::VertexArray, tileArray_);
    Gpu::Free(Gpu::Kind::Buffer, tileBuffer_);
}

void View::Free(Target& target) {
    Gpu::Free(Gpu::Kind::Framebuffer, target.framebuffer);
    Gpu::Free(target.samples ? Gpu::Kind::Renderbuffer : Gpu::Kind::Texture, target.colour);
    Gpu::Free(Gpu::Kind::Renderbuffer, target.depth);
    target = {};
}

void View::Make(Target& target, ivec2 size, int samples) {
    Free(target);
    target.samples = samples;
    glGenFramebuffers(1, &target.framebuffer);
    glBindFramebuffer(GL_FRAMEBUFFER, target.framebuffer);
    if (samples) {
        glGenRenderbuffers(1, &target.colour);
        glBindRenderbuffer(GL_RENDERBUFFER, target.colour);
        glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, GL_RGBA8, size.x, size.y);
        glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, target.colour);
    } else {
        target.colour = Gpu::MakePicture(size.x, size.y);
        glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, target.colour, 0);
    }
}

void View::AddDepth(Target& target, ivec2 size) {
    glGenRenderbuffers(1, &target.depth);
    glBindRenderbuffer(GL_RENDERBUFFER, target.depth);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, target.samples, GL_DEPTH_COMPONENT24, size.x, size.y);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_RENDERBUFFER, target.depth);
}

void View::Prepare(ivec2 size, const QualityLevel& level) {
    if (size == size_ && level_ == &level) return;
    size_ = size, level_ = &level;
    Make(drawn_, size, level.samples);
    AddDepth(drawn_, size);
    Free(finished_);
    Free(mask_);
    tiles_ = glm::clamp((size + tileSize / 2) / tileSize, ivec2(1), ivec2(255));
    drawnBefore_ = false;
    waiting_.clear();
    if (tileArray_) return;
    glGenVertexArrays(1, &tileArray_);
    glBindVertexArray(tileArray_);
    glGenBuffers(1, &tileBuffer_);
    glBindBuffer(GL_ARRAY_BUFFER, tileBuffer_);
    glEnableVertexAttribArray(0);
    glVertexAttribPointer(0, 2, GL_UNSIGNED_BYTE, GL_FALSE, 2, nullptr);
    glVertexAttribDivisor(0, 1);
}

void View::Draw(const Stage& stage, const Eye& eye, const Look& look, const Rect& covered) {
    const QualityLevel& level = Shaders::Level();
    Prepare(eye.size, level);
    const bool moved = drawnBefore_ && eye.matrix != eye_.matrix;
    const bool wasHasty = std::exchange(isHasty_, moved && !level.samples);
    glides_ =
        glm::distance(eye.place, eye_.place) < gliding && glm::dot(eye.forward, eye_.forward) > glidingTurn;
    const Lighting& lighting = look.ownLight ? *look.ownLight : stage.GetLighting();
    const bool allIsNew = !drawnBefore_ || moved || wasHasty || !(look == look_) ||
                          !(lighting == lighting_) || !stage.Knows(seenChange_);
    eye_ = eye, look_ = look, lighting_ = lighting;
    marked_.assign(std::size_t(tiles_.x * tiles_.y), allIsNew);
    if (!allIsNew) FindChangedTiles(stage);
    LeaveOut(covered);
    seenChange_ = stage.LastChange();
    changed_.clear();
    changedFrom_ = tiles_, changedTo_ = ivec2(0);
    for (int i = 0; i < int(marked_.size()); ++i) {
        if (!marked_[std::size_t(i)]) continue;
        const ivec2 tile(i % tiles_.x, i / tiles_.x);
        changed_.emplace_back(tile);
        changedFrom_ = glm::min(changedFrom_, tile), changedTo_ = glm::max(changedTo_, tile + 1);
    }
    drawnBefore_ = true;
    if (changed_.empty()) return;
    glBindBuffer(GL_ARRAY_BUFFER, tileBuffer_);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(changed_.size() * 2), changed_.data(), GL_STREAM_DRAW);

    drawnSize_ = isHasty_ ? glm::max(ivec2(vec2(size_) * level.movingScale), ivec2(1)) : size_;
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LESS);
    glEnable(GL_CULL_FACE);
    glDisable(GL_BLEND);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    DrawBackground();
    if (look.showsInsides) DrawInsides(stage);
    DrawSolids(stage);
    DrawSeeThrough(stage);
    DrawFlats(stage);
    glDisable(GL_SCISSOR_TEST);
}

// ---- Finding the tiles that changed

void View::Mark(vec3 centre, float radius) {
    const vec4 clip = eye_.matrix * vec4(centre, 1);
    if (clip.w < -radius) return;  // the ball is behind the camera
    if (clip.w <= radius + .05f) return marked_.assign(marked_.size(), true);
    // Mark the tiles that the ball covers. All lengths are in tiles.
    const vec2 half = vec2(tiles_) / 2.f, middle = (vec2(clip) / clip.w + 1.f) * half,
               reach = zoom_ * radius / (isFlat_ ? 1 : clip.w - radius) * half;
    const ivec2 from = glm::max(ivec2(glm::floor(middle - reach)), ivec2(0)),
                to = glm::min(ivec2(glm::floor(middle + reach)) + 1, tiles_);
    for (int y = from.y; y < to.y; ++y)
        for (int x = from.x; x < to.x; ++x) {
            const vec2 nearest = glm::clamp(middle, vec2(x, y), vec2(x + 1, y + 1));
            const vec2 away = (nearest - middle) / reach;
            if (glm::dot(away, away) <= 1) marked_[std::size_t(y * tiles_.x + x)] = true;
        }
}

// Marks the tiles in which something may look different: those of each changed thing, those close to it, and
// those on which its shadow falls.
void View::FindChangedTiles(const Stage& stage) {
    const mat4 rows = glm::transpose(eye_.matrix);
    zoom_ = {glm::length(vec3(rows[0])), glm::length(vec3(rows[1]))};
    isFlat_ = glm::length(vec3(rows[3])) < .001f;  // without perspective
    const bool shadows = lighting_.sunCastsShadows;
    const float floor = stage.GetRoom().low.y;
    for (const Stage::Change& change : stage.ChangesAfter(seenChange_)) {
        if (!(change.layers & look_.layers)) continue;
        Mark(change.centre,
             std::max(change.radius, change.castsShadow ? .6f * change.radius + contactReach : 0) + .02f);
        if (!change.castsShadow || !shadows || lighting_.toSun.y < .05f) continue;
        // A shadow gets a little wider the farther it falls, because its edge gets softer.
        float fallen = 0, reach = change.radius + .03f;
        for (int step = 0; step < 60; ++step) {
            const vec3 p = change.centre - lighting_.toSun * fallen;
            if (p.y < floor - reach) break;
            Mark(p, reach);
            fallen += reach;
            reach = change.radius + std::min(.03f + .07f * fallen, .1f);
        }
    }
}

void View::LeaveOut(const Rect& covered) {
    waiting_.resize(marked_.size());
    const vec2 tile = vec2(size_) / vec2(tiles_);
    const Rect hidden = covered.Grown(-smoothReach);
    for (int i = 0; i < int(marked_.size()); ++i) {
        const std::size_t at = std::size_t(i);
        const vec2 from = vec2(i % tiles_.x, tiles_.y - 1 - i / tiles_.x) * tile;
        const bool isHidden = hidden.Contains(from) && hidden.Contains(from + tile - 1.f);
        const bool isStale = marked_[at] || waiting_[at];
        marked_[at] = isStale && !isHidden;
        waiting_[at] = isStale && isHidden;
    }
}

// Gives the tiles that a box may cover, or returns false if it surely covers none. If only a part of the box
// is behind the camera, these are all tiles.
bool View::ToTiles(const Box& box, ivec2& from, ivec2& to) const {
    vec2 low(1e9f), high(-1e9f);
    for (int corner = 0; corner < 8; ++corner) {
        const vec4 clip =
            eye_.matrix * vec4(corner & 1 ? box.low.x : box.high.x, corner & 2 ? box.low.y : box.high.y,
                               corner & 4 ? box.low.z : box.high.z, 1);
        if (clip.w < .01f) {
            // This corner is behind the camera. If the whole box surely is, it covers no tile; otherwise
            // it may cover all.
            const vec3 middle = box.Centre();
            if (glm::dot(middle - eye_.place, eye_.forward) < -glm::length(box.Size()) / 2) return false;
            from = ivec2(0), to = tiles_;
            return true;
        }
        low = glm::min(low, vec2(clip) / clip.w), high = glm::max(high, vec2(clip) / clip.w);
    }
    from = glm::max(ivec2(glm::floor((low + 1.f) / 2.f * vec2(tiles_))), ivec2(0));
    to = glm::min(ivec2(glm::floor((high + 1.f) / 2.f * vec2(tiles_))) + 1, tiles_);
    return from.x < to.x && from.y < to.y;
}

bool View::IsTouched(const Box& box) const {
    ivec2 from, to;
    if (!ToTiles(box, from, to)) return false;
    if (int(changed_.size()) == GetAllTiles()) return true;
    for (int y = from.y; y < to.y; ++y)
        for (int x = from.x; x < to.x; ++x)
            if (marked_[std::size_t(y * tiles_.x + x)]) return true;
    return false;
}

// ---- Drawing

void View::DrawTiles(const Shader& shader, float depth) const {
    const bool areAll = int(changed_.size()) == GetAllTiles();  // then one large tile is enough
    shader.Set("tileCount", areAll ? vec2(1) : vec2(tiles_));
    shader.Set("depth", depth);
    glDepthFunc(GL_ALWAYS);
    glBindVertexArray(tileArray_);
    glDrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, areAll ? 1 : GLsizei(changed_.size()));
    glDepthFunc(GL_LESS);
}

void View::DrawBackground() {
    Gpu::DrawInto(drawn_.framebuffer);
    glViewport(0, 0, drawnSize_.x, drawnSize_.y);
    // Draw only in the rectangle around the changed tiles.
    const ivec2 from = changedFrom_ * drawnSize_ / tiles_,
                to = (changedTo_ * drawnSize_ + tiles_ - 1) / tiles_;
    glEnable(GL_SCISSOR_TEST);
    glScissor(from.x, from.y, to.x - from.x, to.y - from.y);
    // With depth 0, nothing can be drawn. The changed tiles then get their background and depth 1, so that
    // things are drawn only there.
    glClearDepth(0);
    glClear(GL_DEPTH_BUFFER_BIT);
    glClearDepth(1);
    const Shader& shader = Shaders::Get("tile.vert", "background.frag");
    if (!shader.Use()) return;
    const vec4 plain(vec3(look_.plain.r, look_.plain.g, look_.plain.b) * look_.plain.a, look_.plain.a);
    shader.Set("topColour", look_.hasSky ? vec4(lighting_.top, 1) : plain);
    shader.Set("bottomColour", look_.hasSky ? vec4(lighting_.bottom, 1) : plain);
    shader.Set("grow", vec2(0));
    DrawTiles(shader, 1);
}

ShadowTaps View::Taps() const {
    return isHasty_ ? level_->movingTaps : level_->taps;
}

const Shader& View::UseSolidShader(const Stage& stage, const Solid& solid, bool pictures, bool seeThrough) {
    std::string defines = Join("PLACES ", solid.CountPlaces(), "\nLAMPS ", lighting_.RoundedLampCount());
    if (solid.bends) defines += "\nBENDS";
    if (pictures) defines += "\nPICTURES";
    if (seeThrough) defines += "\nSEE_THROUGH";
    if (!solid.isLit) defines += "\nUNLIT";
    const Shader& shader = Shaders::Get("solid.vert", "solid.frag", defines);
    shader.Use();
    shader.Set("eye", eye_.place);
    shader.Set("camera", eye_.matrix);
    stage.Send(shader, lighting_, Taps());
    return shader;
}

// Draws the inner sides of things a little farther back, so that linings don't show through cloth.
void View::DrawInsides(const Stage& stage) {
    // Steps of the depth buffer: about 1 cm in a view without perspective that reaches 10 m.
    constexpr float back = 20000;
    glCullFace(GL_FRONT);
    glEnable(GL_POLYGON_OFFSET_FILL);
    glPolygonOffset(0, back);
    DrawSolids(stage);
    glDisable(GL_POLYGON_OFFSET_FILL);
    glCullFace(GL_BACK);
}

void View::Add(const Solid& solid) {
    const std::size_t first = runs_.size();
    for (const Solid::Run& run : solid.opaque)
        solid.AddWanted(AsSeen(solid, run), [this](const Box& box) { return IsTouched(box); }, runs_);
    int triangles = 0;
    for (std::size_t i = first; i < runs_.size(); ++i) triangles += runs_[i].count / 3;
    ivec2 from, to;
    ToTiles(solid.bounds, from, to);
    // Draw near things first, because the pixels that they hide cost little afterwards. The size counts, too,
    // so that large things such as floors and walls come later.
    const float distance =
        glm::distance(solid.bounds.Centre(), eye_.place) + glm::length(solid.bounds.Size()) * .5f;
    order_.push_back({&solid, distance, first, runs_.size(),
                      triangles > fineTriangles * (to.x - from.x) * (to.y - from.y)});
}

std::span<const Solid::Run> View::RunsOf(const Item& item) const {
    return std::span(runs_).subspan(item.firstRun, item.endRun - item.firstRun);
}

void View::DrawSolids(const Stage& stage) {
    order_.clear(), runs_.clear();
    for (const Solid* solid : stage.Solids())
        if ((solid->layers & look_.layers) && !(solid->opaque.empty() && solid->seeThrough.empty()) &&
            IsTouched(solid->bounds))
            Add(*solid);
    std::sort(order_.begin(), order_.end(),
              [](const Item& a, const Item& b) { return a.distance < b.distance; });
    DrawDepths();
    Gpu::HandOver();
    glDepthFunc(GL_LEQUAL);
    // Draw things of the same kind after each other, because changing shaders costs time.
    const auto kindOf = [](const Solid& solid) { return KindOf(solid) * 2 + solid.isLit; };
    int waiting = 0;
    for (int kind = 0; kind < kinds * 2; ++kind) {
        const Shader* shader = nullptr;
        bool forPictures = false;
        for (const Item& item : order_) {
            const Solid& solid = *item.solid;
            if (kindOf(solid) != kind) continue;
            bool bound = false;
            for (const Solid::Run& run : RunsOf(item)) {
                if (!shader || forPictures != (run.material != nullptr))
                    shader = &UseSolidShader(stage, solid, run.material != nullptr, false),
                    forPictures = run.material != nullptr;
                if (!bound) solid.Bind(), bound = true;
                DrawRun(*shader, run);
                waiting += run.count / 3;
            }
            if (waiting > enoughToBegin) Gpu::HandOver(), waiting = 0;
        }
    }
    glDepthFunc(GL_LESS);
}

// Draws only the depths of things, so that pixels which are hidden behind them needn't be lit. Things of many
// small triangles are left out, because they cost more than they save.
void View::DrawDepths() const {
    glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
    const Shader* shaders[kinds]{};
    for (const Item& item : order_) {
        const Solid& solid = *item.solid;
        if (item.isFine || item.firstRun == item.endRun) continue;
        const Shader*& known = shaders[KindOf(solid)];
        if (!known) known = &ShapeShader(solid, "depth.frag");
        const Shader& shader = *known;
        if (!shader.Use()) break;
        shader.Set("camera", eye_.matrix);
        solid.Bind();
        for (const Solid::Run& run : RunsOf(item)) DrawRun(shader, {run.first, run.count, nullptr});
    }
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
}

Solid::Run View::AsSeen(const Solid& solid, const Solid::Run& run) const {
    return run.farCount && IsFar(solid) ? Solid::Run{run.farFirst, run.farCount, run.material} : run;
}

bool View::IsFar(const Solid& solid) const {
    constexpr float fewPixels = 90;  // pixels that a metre must have to count as near
    const vec4 seen = eye_.matrix * vec4(solid.bounds.Centre(), 1);
    const float zoom = glm::length(vec3(eye_.matrix[0][1], eye_.matrix[1][1], eye_.matrix[2][1]));
    return zoom * float(eye_.size.y) / 2 < fewPixels * seen.w;
}

void View::DrawRun(const Shader& shader, const Solid::Run& run) const {
    if (run.material) {
        const Material::Look& look = run.material->GetLook();
        static const Texture white(Picture(ivec2(1), Colour{}));
        shader.Set("surfacePicture", look.texture ? *look.texture : white, 2);
        shader.Set("glowPicture", look.emissionMap ? *look.emissionMap : white, 3);
        const bool isUpsideDown = look.texture && look.texture->IsUpsideDown();
        shader.Set("placing", isUpsideDown ? vec4(1, -1, 0, 1) : vec4(1, 1, 0, 0));
    }
    DrawnCounts::Count(run.count / 3);
    glDrawElements(GL_TRIANGLES, run.count, GL_UNSIGNED_INT,
                   reinterpret_cast<const void*>(std::size_t(run.first) * 4));
}

// Draws transparent things. For each run of triangles, the depth is drawn first, so that its farther parts
// don't show through its nearer ones.
void View::DrawSeeThrough(const Stage& stage) {
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    for (std::size_t i = order_.size(); i-- > 0;) {
        const Solid& solid = *order_[i].solid;
        for (const Solid::Run& run : solid.seeThrough) {
            const Shader& shader = UseSolidShader(stage, solid, run.material != nullptr, true);
            solid.Bind();
            glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
            DrawRun(shader, run);
            glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
            glEnable(GL_BLEND);
            glDepthFunc(GL_LEQUAL);
            DrawRun(shader, run);
            glDepthFunc(GL_LESS);
            glDisable(GL_BLEND);
        }
    }
}

void View::DrawFlats(const Stage& stage) {
    flats_.Clear();
    for (const Renderer* flat : stage.Flats())
        if (!flat->IsOnTop() && (1u << flat->GetObject().layer & look_.layers) &&
            IsTouched(flat->GetBounds()))
            flat->Fill(flats_, eye_);
    if (flats_.IsEmpty()) return;
    const Shader& lit =
        Shaders::Get("flat.vert", "flat.frag", Join("LIT\nLAMPS ", lighting_.RoundedLampCount()));
    const Shader& plain = Shaders::Get("flat.vert", "flat.frag");
    lit.Use();
    lit.Set("camera", eye_.matrix);
    lit.Set("eye", eye_.place);
    stage.Send(lit, lighting_, Taps());
    plain.Use();
    plain.Set("camera", eye_.matrix);
    glEnable(GL_BLEND);
    glDepthMask(GL_FALSE);
    flats_.Draw(lit, plain);
    glDepthMask(GL_TRUE);
    glDisable(GL_BLEND);
}

void View::Finish(unsigned framebuffer, ivec2 from, bool onlyChanged) const {
    if (onlyChanged && changed_.empty()) return;
    if (level_->samples) {
        const ivec2 low = onlyChanged ? changedFrom_ * size_ / tiles_ : ivec2(0),
                    high = onlyChanged ? (changedTo_ * size_ + tiles_ - 1) / tiles_ : size_;
        Gpu::DrawInto(framebuffer);
        glBindFramebuffer(GL_READ_FRAMEBUFFER, drawn_.framebuffer);
        glBlitFramebuffer(low.x, low.y, high.x, high.y, from.x + low.x, from.y + low.y, from.x + high.x,
                          from.y + high.y, GL_COLOR_BUFFER_BIT, GL_NEAREST);
        return glBindFramebuffer(GL_READ_FRAMEBUFFER, framebuffer);
    }
    const bool isWhole = !onlyChanged || int(changed_.size()) == GetAllTiles();
    const Shader& shader = Shaders::Get(isWhole ? "piece.vert" : "tile.vert", "smooth.frag",
                                        isHasty_ && !glides_ ? "HASTY" : "");
    if (!shader.Use()) return;
    Gpu::DrawInto(framebuffer);
    glViewport(from.x, from.y, size_.x, size_.y);
    const vec2 full(size_);
    shader.Set("pixelSize", 1.f / full);
    shader.Set("reads", 5);
    shader.Set("used", vec2(drawnSize_) / full);
    shader.SetTexture("picture", GL_TEXTURE_2D, drawn_.colour, 0);
    glDisable(GL_DEPTH_TEST);
    if (isWhole) {
        shader.Set("from", vec2(-1));
        shader.Set("to", vec2(1));
        Gpu::DrawQuad();
    } else {
        shader.Set("grow", 4.f / full);  // a little larger, because smoothing reaches beyond the tile
        DrawTiles(shader, 0);
    }
}

unsigned View::GetPicture() {
    if (!finished_.framebuffer) Make(finished_, size_, 0);
    Finish(finished_.framebuffer, ivec2(0), false);
    return finished_.colour;
}

// ---- Outlines, sprites and lines, drawn over the picture

bool View::DrawOver(const Stage& stage) {
    glDisable(GL_DEPTH_TEST);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    const bool hasOutlines = DrawOutlines(stage);
    over_.Clear();
    for (const Renderer* flat : stage.Flats())
        if (flat->IsOnTop() && (1u << flat->GetObject().layer & look_.layers)) flat->Fill(over_, eye_);
    if (!over_.IsEmpty()) {
        const Shader& plain = Shaders::Get("flat.vert", "flat.frag");
        plain.Use();
        plain.Set("camera", eye_.matrix);
        over_.Draw(plain, plain);
    }
    glDisable(GL_BLEND);
    return hasOutlines || !over_.IsEmpty();
}

// Draws the outlines, one colour after the other. The things of a colour are drawn into a mask, and the line
// goes around them. People in front of them are drawn into the mask in green, so that no line crosses them.
bool View::DrawOutlines(const Stage& stage) {
    std::vector<const Solid*> outlined;
    for (const Solid* solid : stage.Solids())
        if (solid->outline.a > 0 && (solid->layers & look_.layers)) outlined.push_back(solid);
    if (outlined.empty()) return false;
    GLint target, viewport[4];
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &target);
    glGetIntegerv(GL_VIEWPORT, viewport);
    if (!mask_.framebuffer) Make(mask_, size_, 0);
    const auto drawShape = [this](const Solid& solid) {
        const Shader& shader = ShapeShader(solid, "mask.frag");
        if (!shader.Use()) return;
        shader.Set("camera", eye_.matrix);
        solid.Bind();
        for (const Solid::Run& run : solid.casting) DrawRun(shader, {run.first, run.count, nullptr});
    };
    const auto howFar = [this](const Solid& solid) {
        return glm::distance(eye_.place, solid.bounds.Centre());
    };
    while (!outlined.empty()) {
        const Colour colour = outlined.front()->outline;
        vec2 low(1), high(-1);
        Gpu::DrawInto(mask_.framebuffer);
        glViewport(0, 0, size_.x, size_.y);
        glClearColor(0, 0, 0, 0);
        glClear(GL_COLOR_BUFFER_BIT);
        glDisable(GL_BLEND);
        glColorMask(GL_TRUE, GL_FALSE, GL_FALSE, GL_FALSE);
        float nearest = 1e6f;
        for (const Solid* solid : outlined) {
            if (!(solid->outline == colour)) continue;
            ivec2 from, to;
            if (!ToTiles(solid->bounds, from, to)) continue;
            low = glm::min(low, vec2(from) / vec2(tiles_) * 2.f - 1.f),
            high = glm::max(high, vec2(to) / vec2(tiles_) * 2.f - 1.f);
            nearest = std::min(nearest, howFar(*solid));
            drawShape(*solid);
        }
        glColorMask(GL_FALSE, GL_TRUE, GL_FALSE, GL_FALSE);
        for (const Solid* person : stage.Solids())
            if (person->bends && person->outline.a <= 0 && (person->layers & look_.layers) &&
                howFar(*person) < nearest)
                drawShape(*person);
        glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
        std::erase_if(outlined, [&](const Solid* solid) { return solid->outline == colour; });
        Gpu::DrawInto(GLuint(target));
        glViewport(viewport[0], viewport[1], viewport[2], viewport[3]);
        glEnable(GL_BLEND);
        const Shader& shader = Shaders::Get("piece.vert", "outline.frag");
        if (!shader.Use() || low.x >= high.x) continue;
        const vec2 margin = 8.f / vec2(size_);
        shader.Set("from", glm::max(low - margin, vec2(-1)));
        shader.Set("to", glm::min(high + margin, vec2(1)));
        shader.Set("pixelSize", 1.f / vec2(size_));
        shader.Set("width", std::max(float(size_.y) / 720 * 2.5f, 1.5f));
        shader.Set("colour", vec4(vec3(colour.r, colour.g, colour.b) * colour.a, colour.a));
        shader.SetTexture("mask", GL_TEXTURE_2D, mask_.colour, 0);
        Gpu::DrawQuad();
    }
    return true;
}

}  // namespace platform
