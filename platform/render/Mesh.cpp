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

// Halves a triangle across its longest side until it is small.
void Mesh::Crumble(vec3 a, vec3 b, vec3 c, const Crumb& like) {
    constexpr float small = .08f;  // metres: a cell of the darkness
    const float ab = glm::distance(a, b), bc = glm::distance(b, c), ca = glm::distance(c, a);
    if (ab < bc || ab < ca) return bc > ca ? Crumble(b, c, a, like) : Crumble(c, a, b, like);
    if (ab > small) {
        const vec3 middle = (a + b) * .5f;
        Crumble(a, middle, c, like);
        Crumble(middle, b, c, like);
        return;
    }
    Crumb& crumb = crumbs.emplace_back(like);
    crumb.position = (a + b + c) / 3.f;
    crumb.area = glm::length(glm::cross(b - a, c - a)) / 2;
}

void Mesh::MakeCrumbs() {
    crumbs.clear();
    for (std::size_t i = 0; i + 2 < indices.size(); i += 3) {
        const Vertex &a = vertices[indices[i]], &b = vertices[indices[i + 1]], &c = vertices[indices[i + 2]];
        const vec3 colour = glm::pow(vec3(a.colour[0], a.colour[1], a.colour[2]) / 255.f, vec3(2.2f));
        Crumble(a.position, b.position, c.position, {vec3(0), colour, 0, a.node});
    }
    crumbs.shrink_to_fit();
}

}  // namespace platform
