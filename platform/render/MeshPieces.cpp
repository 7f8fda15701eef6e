// Cuts large meshes, such as the country around a house, into pieces, because most of them are outside the
// picture and needn't be drawn.
#include <algorithm>
#include <array>

#include "platform/render/Mesh.h"

namespace platform {
namespace {

constexpr std::size_t fewTriangles = 2000;  // a mesh with more triangles is cut
constexpr int mostInPiece = 300;

struct Triangle {
    std::array<std::uint32_t, 3> corners;
    vec3 sum;  // of its corners' positions
};

struct Cutter {
    const std::vector<Mesh::Vertex>& vertices;
    std::vector<Triangle> triangles;  // of one part
    const Mesh::Part& part;
    std::vector<Mesh::Piece>& pieces;

    void Cut(int first, int count) {
        Box box{vec3(1e9f), vec3(-1e9f)};
        for (int i = first; i < first + count; ++i)
            for (const std::uint32_t corner : triangles[std::size_t(i)].corners)
                box.low = glm::min(box.low, vertices[corner].position),
                box.high = glm::max(box.high, vertices[corner].position);
        if (count <= mostInPiece)
            return pieces.push_back({part.node, part.first + first * 3, count * 3, box});
        const vec3 size = box.Size();
        const int axis = size.x >= size.y && size.x >= size.z ? 0 : size.y >= size.z ? 1 : 2;
        const auto from = triangles.begin() + first;
        std::nth_element(from, from + count / 2, from + count,
                         [axis](const Triangle& a, const Triangle& b) { return a.sum[axis] < b.sum[axis]; });
        Cut(first, count / 2);
        Cut(first + count / 2, count - count / 2);
    }
};

}  // namespace

void Mesh::MakePieces() {
    pieces.clear();
    if (indices.size() / 3 <= fewTriangles) return;
    for (const Part& part : parts) {
        Cutter cutter{vertices, std::vector<Triangle>(std::size_t(part.count / 3)), part, pieces};
        const auto begin = indices.begin() + part.first;
        for (std::size_t i = 0; i < cutter.triangles.size(); ++i) {
            Triangle& triangle = cutter.triangles[i];
            std::copy_n(begin + std::ptrdiff_t(i * 3), 3, triangle.corners.begin());
            triangle.sum = vec3(0);
            for (const std::uint32_t corner : triangle.corners) triangle.sum += vertices[corner].position;
        }
        cutter.Cut(0, part.count / 3);
        for (std::size_t i = 0; i < cutter.triangles.size(); ++i)
            std::ranges::copy(cutter.triangles[i].corners, begin + std::ptrdiff_t(i * 3));
    }
}

}  // namespace platform
