#include "platform/render/Mesh.h"

#include <epoxy/gl.h>

#include <cstddef>

#include "platform/render/Gpu.h"

namespace platform {

Mesh::~Mesh() {
    Gpu::Free(Gpu::Kind::VertexArray, array_);
    for (const unsigned buffer : {vertexBuffer_, indexBuffer_, holdBuffer_, placeBuffer_})
        Gpu::Free(Gpu::Kind::Buffer, buffer);
}

void Mesh::Bind() const {
    if (!array_) Upload();
    glBindVertexArray(array_);
}

void Mesh::Upload() const {
    const auto send = [](GLenum kind, const auto& values) {
        GLuint buffer = 0;
        if (values.empty()) return buffer;
        glGenBuffers(1, &buffer);
        glBindBuffer(kind, buffer);
        glBufferData(kind, GLsizeiptr(values.size() * sizeof(values[0])), values.data(), GL_STATIC_DRAW);
        return buffer;
    };
    glBindVertexArray(0);
    vertexBuffer_ = send(GL_ARRAY_BUFFER, vertices);
    holdBuffer_ = send(GL_ARRAY_BUFFER, holds);
    placeBuffer_ = send(GL_ARRAY_BUFFER, places);
    indexBuffer_ = send(GL_ELEMENT_ARRAY_BUFFER, indices);
    array_ = MakeArray(vertexBuffer_);
}

unsigned Mesh::MakeArray(unsigned vertexBuffer) const {
    if (!indexBuffer_) Upload();
    GLuint array;
    glGenVertexArrays(1, &array);
    glBindVertexArray(array);
    const auto from = [](std::size_t offset) { return reinterpret_cast<const void*>(offset); };
    const auto numbers = [&](GLuint place, GLint count, GLenum kind, std::size_t stride, std::size_t offset) {
        glEnableVertexAttribArray(place);
        glVertexAttribPointer(place, count, kind, kind != GL_FLOAT, GLsizei(stride), from(offset));
    };
    const auto names = [&](GLuint place, GLint count, std::size_t stride, std::size_t offset) {
        glEnableVertexAttribArray(place);
        glVertexAttribIPointer(place, count, GL_UNSIGNED_BYTE, GLsizei(stride), from(offset));
    };
    glBindBuffer(GL_ARRAY_BUFFER, vertexBuffer);
    numbers(0, 3, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, position));
    numbers(1, 3, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, normal));
    numbers(2, 4, GL_UNSIGNED_BYTE, sizeof(Vertex), offsetof(Vertex, colour));
    names(3, 2, sizeof(Vertex), offsetof(Vertex, material));
    if (holdBuffer_) {
        glBindBuffer(GL_ARRAY_BUFFER, holdBuffer_);
        names(4, 4, sizeof(Hold), offsetof(Hold, joints));
        numbers(5, 4, GL_UNSIGNED_BYTE, sizeof(Hold), offsetof(Hold, weights));
    }
    if (placeBuffer_) {
        glBindBuffer(GL_ARRAY_BUFFER, placeBuffer_);
        numbers(6, 2, GL_FLOAT, sizeof(vec2), 0);
    }
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indexBuffer_);
    return array;
}

void Mesh::Measure(int nodes) {
    boxes.assign(std::size_t(nodes), Box{vec3(1e9f), vec3(-1e9f)});
    for (const Vertex& vertex : vertices) {
        Box& box = boxes[vertex.node];
        box.low = glm::min(box.low, vertex.position), box.high = glm::max(box.high, vertex.position);
    }
    MakeCrumbs();
}

void Mesh::MakeCrumbs() {
    constexpr float step = .05f;  // metres
    crumbs.clear();
    for (std::size_t i = 0; i + 2 < indices.size(); i += 3) {
        const Vertex &a = vertices[indices[i]], &b = vertices[indices[i + 1]], &c = vertices[indices[i + 2]];
        const vec3 ab = b.position - a.position, ac = c.position - a.position;
        const vec3 across = glm::cross(ab, ac);
        const float area = glm::length(across) / 2;
        if (area < 1e-7f) continue;
        const vec3 colour = glm::pow(vec3(a.colour[0], a.colour[1], a.colour[2]) / 255.f, vec3(2.2f));
        // Small triangles are one crumb; large ones a grid of them.
        const float longest =
            std::max({glm::length(ab), glm::length(ac), glm::length(c.position - b.position)});
        const int steps = std::clamp(int(std::ceil(longest / step)), 1, 200);
        const float share = area / float(steps * steps);
        for (int u = 0; u < steps; ++u)
            for (int v = 0; u + v < steps; ++v)
                for (const float third : {1 / 3.f, 2 / 3.f}) {  // the two halves of a grid cell
                    if (third > .5f && u + v + 1 >= steps) continue;
                    const vec3 at =
                        a.position + (ab * (float(u) + third) + ac * (float(v) + third)) / float(steps);
                    crumbs.push_back({at, across / (2 * area), colour, share, a.node});
                }
    }
}

}  // namespace platform
