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
    std::vector<std::uint32_t> both = indices;
    both.insert(both.end(), farIndices.begin(), farIndices.end());
    indexBuffer_ = send(GL_ELEMENT_ARRAY_BUFFER, both);
    array_ = MakeArray(vertexBuffer_);
}

unsigned Mesh::MakeArray(unsigned vertexBuffer) const {
    if (!indexBuffer_) Upload();
    GLuint array;
    glGenVertexArrays(1, &array);
    glBindVertexArray(array);
    const auto names = [](GLuint place, GLint count, std::size_t stride, std::size_t offset) {
        glEnableVertexAttribArray(place);
        glVertexAttribIPointer(place, count, GL_UNSIGNED_BYTE, GLsizei(stride),
                               reinterpret_cast<const void*>(offset));
    };
    glBindBuffer(GL_ARRAY_BUFFER, vertexBuffer);
    Gpu::DescribeNumbers(0, 3, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, position));
    Gpu::DescribeNumbers(1, 3, GL_FLOAT, sizeof(Vertex), offsetof(Vertex, normal));
    Gpu::DescribeNumbers(2, 4, GL_UNSIGNED_BYTE, sizeof(Vertex), offsetof(Vertex, colour));
    names(3, 2, sizeof(Vertex), offsetof(Vertex, material));
    if (holdBuffer_) {
        glBindBuffer(GL_ARRAY_BUFFER, holdBuffer_);
        names(4, 4, sizeof(Hold), offsetof(Hold, joints));
        Gpu::DescribeNumbers(5, 4, GL_UNSIGNED_BYTE, sizeof(Hold), offsetof(Hold, weights));
    }
    if (placeBuffer_) {
        glBindBuffer(GL_ARRAY_BUFFER, placeBuffer_);
        Gpu::DescribeNumbers(6, 2, GL_FLOAT, sizeof(vec2), 0);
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
    MakePieces();
}

void Mesh::MakeCrumbs() {
    constexpr float finest = .05f;  // metres between two crumbs
    constexpr float mostCrumbs = 60'000;
    // Square metres. A mesh with more surface counts as a landscape. It gets no crumbs (small pieces of its
    // surface), because only the contact shade of rooms needs them.
    constexpr float landscape = 1500;
    const auto corner = [this](std::size_t i) { return vertices[indices[i]].position; };
    float surface = 0;
    for (std::size_t i = 0; i + 2 < indices.size(); i += 3)
        surface += glm::length(glm::cross(corner(i + 1) - corner(i), corner(i + 2) - corner(i))) / 2;
    crumbs.clear();
    if (surface > landscape) return;
    const float step = std::max(finest, std::sqrt(surface / mostCrumbs));
    largestCrumb = step * step;
    crumbs.reserve(std::size_t(2 * surface / largestCrumb) + indices.size() / 3);
    const auto stepsFor = [step](float length) { return std::max(1, int(std::ceil(length / step))); };

    for (std::size_t i = 0; i + 2 < indices.size(); i += 3) {
        vec3 a = corner(i), b = corner(i + 1), tip = corner(i + 2);
        const float area = glm::length(glm::cross(b - a, tip - a)) / 2;
        if (area < 1e-7f) continue;
        const Vertex& first = vertices[indices[i]];
        const Box& box = boxes[first.node];
        const vec3 toNumbers = Crumb::whole / glm::max(box.Size(), vec3(1e-6f));
        const auto numbers = [&](vec3 at) {
            return glm::clamp((at - box.low) * toNumbers, 0.f, Crumb::whole) + .5f;
        };
        // A small triangle is one crumb. A large one gets rows of crumbs, parallel to its shortest side.
        if (glm::distance(a, tip) < glm::distance(a, b)) std::swap(b, tip);
        if (glm::distance(b, tip) < glm::distance(a, b)) std::swap(a, tip);
        const int rows = stepsFor(std::max(glm::distance(a, tip), glm::distance(b, tip)));
        for (int row = 0; row < rows; ++row) {
            const float fromTip = (float(row) + 2 / 3.f) / float(rows);
            const vec3 left = glm::mix(tip, a, fromTip), right = glm::mix(tip, b, fromTip);
            const int count = stepsFor(glm::distance(left, right));
            const float share = area * float(2 * row + 1) / float(rows * rows * count);
            const vec3 begin = numbers(left), way = (numbers(right) - begin) / float(count);
            Crumb crumb{{},
                        std::uint16_t(share / largestCrumb * Crumb::whole + .5f),
                        {first.colour[0], first.colour[1], first.colour[2]},
                        first.node};
            for (int n = 0; n < count; ++n) {
                crumb.position = glm::u16vec3(begin + way * (float(n) + .5f));
                crumbs.push_back(crumb);
            }
        }
    }
    crumbs.shrink_to_fit();
}

}  // namespace platform
