/*
 * Gathers quads, sorts them and draws them from one vertex buffer, with one call for each run of
 * neighbours of the same Kind. Draw() leaves the quads in place, so Clear() has to come before the
 * next picture. Textures are kept as bare pointers and must live until Draw() is done.
 */
#include "platform/render/FlatBatch.h"

#include <epoxy/gl.h>

#include <cstddef>

#include "platform/render/Gpu.h"
#include "platform/render/Shader.h"
#include "platform/render/Texture.h"

namespace platform {

FlatBatch::~FlatBatch() {
    Gpu::Free(Gpu::Kind::VertexArray, array_);
    Gpu::Free(Gpu::Kind::Buffer, buffer_);
}

void FlatBatch::Clear() {
    quads_.clear();
}

void FlatBatch::Add(const Kind& kind, const vec3 (&corners)[4], vec4 part, Colour colour, float distance) {
    // Turns the part over: y .25 with height .5 becomes y .75 with height -.5.
    if (kind.texture && kind.texture->IsUpsideDown()) part.y = 1 - part.y, part.w = -part.w;
    const vec2 places[] = {{part.x, part.y},
                           {part.x + part.z, part.y},
                           {part.x + part.z, part.y + part.w},
                           {part.x, part.y + part.w}};
    // The normal points to the side from which the corners run clockwise. A quad without area gets
    // one that points up, because dividing by its length of zero would give no number.
    const vec3 across = glm::cross(corners[3] - corners[0], corners[1] - corners[0]);
    const float length = glm::length(across);
    const vec3 normal = length > 0 ? across / length : vec3(0, 1, 0);
    Quad& quad = quads_.emplace_back(Quad{kind, distance, {}});
    for (int i = 0; i < 4; ++i) {
        Corner& corner = quad.corners[i];
        corner.position = corners[i], corner.place = places[i], corner.normal = normal;
        const float parts[] = {colour.r, colour.g, colour.b, colour.a};
        for (int k = 0; k < 4; ++k)
            corner.colour[k] = std::uint8_t(std::clamp(parts[k], 0.f, 1.f) * 255 + .5f);
    }
}

int FlatBatch::Draw(const Shader& lit, const Shader& plain) {
    if (quads_.empty()) return 0;
    // Equal quads keep the order in which they were added, so they don't change places between
    // pictures.
    std::stable_sort(quads_.begin(), quads_.end(), [](const Quad& a, const Quad& b) {
        if (a.kind.order != b.kind.order) return a.kind.order < b.kind.order;
        return a.distance > b.distance;
    });
    std::vector<Corner> corners;
    corners.reserve(quads_.size() * 6);
    // Two triangles share the diagonal from corner 1 to corner 3. Quad n therefore starts at
    // vertex 6n, on which the draw calls below rely.
    for (const Quad& quad : quads_)
        for (const int i : {0, 3, 1, 1, 3, 2}) corners.push_back(quad.corners[i]);
    // Made at the first Draw(), so a batch can be constructed before there is a context.
    if (!array_) {
        glGenVertexArrays(1, &array_);
        glGenBuffers(1, &buffer_);
        glBindVertexArray(array_);
        glBindBuffer(GL_ARRAY_BUFFER, buffer_);
        Gpu::DescribeNumbers(0, 3, GL_FLOAT, sizeof(Corner), offsetof(Corner, position));
        Gpu::DescribeNumbers(1, 2, GL_FLOAT, sizeof(Corner), offsetof(Corner, place));
        Gpu::DescribeNumbers(2, 4, GL_UNSIGNED_BYTE, sizeof(Corner), offsetof(Corner, colour));
        Gpu::DescribeNumbers(3, 3, GL_FLOAT, sizeof(Corner), offsetof(Corner, normal));
    }
    glBindVertexArray(array_);
    // The vertex array doesn't remember this binding, and glBufferData needs it.
    glBindBuffer(GL_ARRAY_BUFFER, buffer_);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(corners.size() * sizeof(Corner)), corners.data(),
                 GL_STREAM_DRAW);
    glDisable(GL_CULL_FACE);
    int calls = 0;
    for (std::size_t first = 0; first < quads_.size(); ++calls) {
        const Kind& kind = quads_[first].kind;
        // Only neighbours are joined: kinds A, B, A take three calls, because joining both A would
        // break the order from back to front.
        std::size_t last = first + 1;
        while (last < quads_.size() && quads_[last].kind == kind) ++last;
        const Shader& shader = kind.isLit ? lit : plain;
        if (shader.Use()) {
            shader.Set("hasPicture", kind.texture ? 1.f : 0.f);
            if (kind.texture) shader.Set("picture", *kind.texture, 2);
            // Only the blend function is set here; it has no effect unless the caller has enabled
            // GL_BLEND.
            glBlendFunc(GL_ONE, kind.adds ? GL_ONE : GL_ONE_MINUS_SRC_ALPHA);
            glDrawArrays(GL_TRIANGLES, GLint(first * 6), GLsizei((last - first) * 6));
        }
        first = last;
    }
    glEnable(GL_CULL_FACE);
    return calls;
}

}  // namespace platform
