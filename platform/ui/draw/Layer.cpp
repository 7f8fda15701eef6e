#include "platform/ui/draw/Layer.h"

#include <epoxy/gl.h>

#include <cstddef>
#include <cstring>

#include "platform/render/Gpu.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Shader.h"
#include "platform/ui/draw/Stock.h"

namespace platform {
namespace {

constexpr int tile = 32;  // pixels

Rect BoundsOf(const DrawList::Vertex* corners) {
    vec2 low = corners[0].position, high = low;
    for (int i = 1; i < 4; ++i) {
        low = glm::min(low, corners[i].position);
        high = glm::max(high, corners[i].position);
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

struct Shaders {
    Shader shapes{"interface.vert", "interface.frag"}, masked{"interface.vert", "interface.frag", "MASKED"};
};
std::unique_ptr<Shaders> shaders;

const Shaders& GetShaders() {
    if (!shaders) shaders = std::make_unique<Shaders>();
    return *shaders;
}

}  // namespace

// ---------------------------------------------------------------- Tiles

void Layer::Tiles::Resize(ivec2 pixels) {
    count = (pixels + tile - 1) / tile;
    Clear();
}

void Layer::Tiles::Clear() {
    marked.assign(std::size_t(count.x) * count.y, 0);
}

void Layer::Tiles::Mark(const Rect& r) {
    const int left = std::max(int(std::floor(r.x / tile)), 0), top = std::max(int(std::floor(r.y / tile)), 0);
    const int right = std::min(int(std::ceil(r.Right() / tile)), count.x);
    const int bottom = std::min(int(std::ceil(r.Bottom() / tile)), count.y);
    for (int y = top; y < bottom; ++y)
        for (int x = left; x < right; ++x) marked[std::size_t(y) * count.x + x] = 1;
}

std::vector<Rect> Layer::Tiles::Rects(ivec2 pixels) const {
    std::vector<Rect> rects;
    std::size_t above = 0;  // the first of the rects that end at this row
    for (int y = 0; y < count.y; ++y) {
        const std::size_t rowStart = rects.size();
        std::vector<Rect> grown;
        for (int x = 0; x < count.x; ++x) {
            if (!marked[std::size_t(y) * count.x + x]) continue;
            const int from = x;
            while (x < count.x && marked[std::size_t(y) * count.x + x]) ++x;
            Rect span{float(from * tile), float(y * tile), float((x - from) * tile), float(tile)};
            // Join this span with the one right above it if that has the same left edge and the same width.
            for (std::size_t i = above; i < rowStart; ++i)
                if (rects[i].x == span.x && rects[i].width == span.width && rects[i].Bottom() == span.y) {
                    span = {span.x, rects[i].y, span.width, rects[i].height + tile};
                    rects[i].width = 0;
                    break;
                }
            grown.push_back(span);
        }
        above = rowStart;
        rects.insert(rects.end(), grown.begin(), grown.end());
    }
    std::erase_if(rects, [](const Rect& r) { return r.width == 0; });
    for (Rect& r : rects) {
        r.width = std::min(r.width, pixels.x - r.x);
        r.height = std::min(r.height, pixels.y - r.y);
    }
    return rects;
}

// ---------------------------------------------------------------- Layer

Layer::Layer() = default;

Layer::~Layer() {
    Gpu::Free(Gpu::Kind::Buffer, vertices_);
    Gpu::Free(Gpu::Kind::Buffer, indices_);
    Gpu::Free(Gpu::Kind::VertexArray, array_);
}

void Layer::FreeShaders() {
    shaders.reset();
}

// Compares the new shapes with those drawn before. Where they differ, marks their old and their new places,
// so that only these are drawn again.
void Layer::FindChanges(const DrawList& now) {
    const auto& old = drawn_.Runs();
    const auto& oldVertices = drawn_.Vertices();
    std::size_t next = 0;
    for (const DrawList::Run& run : now.Runs()) {
        std::size_t found = next;
        while (found < old.size() && (old[found].owner != run.owner || old[found].texture != run.texture))
            ++found;
        if (found == old.size()) {
            changed_.Mark(run.bounds);
            continue;
        }
        for (; next < found; ++next) changed_.Mark(old[next].bounds);
        const DrawList::Run& before = old[next++];
        if (before.textureChanges != run.textureChanges || !(before.mask == run.mask)) {
            changed_.Mark(before.bounds);
            changed_.Mark(run.bounds);
            continue;
        }
        // Compare the runs quad by quad. The longer one has quads at its end that the other lacks.
        for (int i = 0; i < std::max(before.count, run.count); ++i) {
            const DrawList::Vertex* a =
                i < before.count ? &oldVertices[std::size_t(before.first + i) * 4] : nullptr;
            const DrawList::Vertex* b =
                i < run.count ? &now.Vertices()[std::size_t(run.first + i) * 4] : nullptr;
            if (a && b && std::memcmp(a, b, 4 * sizeof *a) == 0) continue;
            if (a) changed_.Mark(BoundsOf(a));
            if (b) changed_.Mark(BoundsOf(b));
        }
    }
    for (; next < old.size(); ++next) changed_.Mark(old[next].bounds);
}

void Layer::Update(const std::vector<const DrawList*>& lists, ivec2 size) {
    pixelsPainted_ = 0;
    if (!texture_) texture_ = std::make_shared<RenderTexture>(size);
    if (texture_->GetSize() != size || changed_.count == ivec2(0)) {
        texture_->Resize(size);
        changed_.Resize(size);
        forgotten_ = true;
    }
    next_.Clear();
    next_.Append(lists);
    if (forgotten_)
        changed_.Mark({0, 0, float(size.x), float(size.y)});
    else
        FindChanges(next_);
    forgotten_ = false;
    std::swap(drawn_, next_);

    const std::vector<Rect> rects = changed_.Rects(size);
    if (!rects.empty()) Paint(rects);
    changed_.Clear();
}

// Collects for each place the shapes that touch it. All of them go into one stream of vertices.
std::vector<Layer::Part> Layer::Gather(const std::vector<Rect>& where) {
    std::vector<Part> parts;
    stream_.clear();
    for (std::size_t place = 0; place < where.size(); ++place)
        for (const DrawList::Run& run : drawn_.Runs()) {
            if (!run.bounds.Overlaps(where[place])) continue;
            if (parts.empty() || parts.back().place != int(place) ||
                parts.back().texture != run.texture.get() || !(parts.back().mask == run.mask))
                parts.push_back({stream_.size() / 4, 0, run.texture.get(), run.mask, int(place)});
            for (int i = 0; i < run.count; ++i) {
                const DrawList::Vertex* quad = &drawn_.Vertices()[std::size_t(run.first + i) * 4];
                if (!BoundsOf(quad).Overlaps(where[place])) continue;
                stream_.insert(stream_.end(), quad, quad + 4);
                ++parts.back().count;
            }
        }
    return parts;
}

void Layer::Send() {
    if (!array_) {
        glGenVertexArrays(1, &array_);
        glGenBuffers(1, &vertices_);
        glGenBuffers(1, &indices_);
        glBindVertexArray(array_);
        glBindBuffer(GL_ARRAY_BUFFER, vertices_);
        using Vertex = DrawList::Vertex;
        Gpu::DescribeNumbers(0, 2, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, position));
        Gpu::DescribeNumbers(1, 2, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, picture));
        Gpu::DescribeNumbers(2, 2, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, mark));
        Gpu::DescribeNumbers(3, 4, GL_UNSIGNED_BYTE, sizeof(Vertex), offsetof(Vertex, colour));
        Gpu::DescribeNumbers(4, 4, GL_UNSIGNED_BYTE, sizeof(Vertex), offsetof(Vertex, grey));
    }
    glBindVertexArray(array_);
    glBindBuffer(GL_ARRAY_BUFFER, vertices_);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(stream_.size() * sizeof stream_[0]), stream_.data(),
                 GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
    if (const int quads = int(stream_.size() / 4); quads > indexedQuads_) {
        indexedQuads_ = quads + 1000;
        std::vector<std::uint32_t> indices;
        for (std::uint32_t quad = 0; quad < std::uint32_t(indexedQuads_); ++quad)
            for (const std::uint32_t corner : {0, 1, 2, 0, 2, 3}) indices.push_back(quad * 4 + corner);
        glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(indices.size() * 4), indices.data(), GL_STATIC_DRAW);
    }
}

void Layer::DrawPart(const Part& part) {
    const Shaders& all = GetShaders();
    const Shader& shader = part.mask.radius > 0 ? all.masked : all.shapes;
    if (part.count == 0 || !shader.Use()) return;
    shader.Set("size", vec2(texture_->GetSize()));
    shader.Set("picture", 0);
    shader.Set("marks", 1);
    if (part.mask.radius > 0) {
        const Rect& box = part.mask.box;
        shader.Set("maskBox", vec4(box.x, box.y, box.Right(), box.Bottom()));
        shader.Set("maskRadius", part.mask.radius);
    }
    if (part.texture)
        part.texture->Bind(0);
    else
        Stock::Get().picturesAtlas.Bind(0);
    // The colours of render textures and of pictures in the atlas are already multiplied by alpha.
    const bool isMultiplied = !part.texture || dynamic_cast<const RenderTexture*>(part.texture);
    shader.Set("isMultiplied", isMultiplied ? 1.f : 0.f);
    glDrawElements(GL_TRIANGLES, GLsizei(part.count * 6), GL_UNSIGNED_INT,
                   reinterpret_cast<const void*>(part.first * 6 * 4));
}

void Layer::Paint(const std::vector<Rect>& where) {
    const std::vector<Part> parts = Gather(where);
    Send();
    texture_->Bind();
    Stock::Get().marksAtlas.Bind(1);
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glEnable(GL_SCISSOR_TEST);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glClearColor(0, 0, 0, 0);
    auto part = parts.begin();
    for (int place = 0; place < int(where.size()); ++place) {
        const Rect& r = where[std::size_t(place)];
        glScissor(int(r.x), texture_->GetSize().y - int(r.Bottom()), int(r.width), int(r.height));
        glClear(GL_COLOR_BUFFER_BIT);
        pixelsPainted_ += int(r.width * r.height);
        for (; part != parts.end() && part->place == place; ++part) DrawPart(*part);
    }
    glDisable(GL_SCISSOR_TEST);
    glDisable(GL_BLEND);
    glBindVertexArray(0);
}

}  // namespace platform
