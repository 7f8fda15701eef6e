// Makes a second set of fewer triangles, for people who are far away. It only merges vertices with their
// neighbours, so both sets share joints and morphs. Vertices at the rim of a part stay, so that no gap opens.
#include <algorithm>
#include <cstdlib>
#include <numeric>
#include <span>

#include "platform/render/Mesh.h"

namespace platform {
namespace {

using Index = std::uint32_t;
using Edge = std::pair<Index, Index>;

constexpr int rounds = 4;
constexpr float mostError = .004f;  // metres that the surface may move in a round
constexpr float longestEdge = .07f;
constexpr int mostColourChange = 40;

// For each vertex, the next vertex of each triangle that it belongs to.
class Neighbours {
public:
    Neighbours(const std::vector<Index>& triangles, std::size_t vertices)
        : first_(vertices + 1), all_(triangles.size()) {
        for (const Index vertex : triangles) ++first_[vertex + 1];
        std::partial_sum(first_.begin(), first_.end(), first_.begin());
        std::vector<Index> place = first_;
        for (std::size_t i = 0; i < triangles.size(); ++i)
            all_[place[triangles[i]]++] = triangles[i - i % 3 + (i + 1) % 3];
    }
    std::span<const Index> Of(Index vertex) const {
        return {all_.data() + first_[vertex], all_.data() + first_[vertex + 1]};
    }

private:
    std::vector<Index> first_, all_;
};

bool MaySlide(const Mesh::Vertex& from, const Mesh::Vertex& to) {
    const vec3 way = to.position - from.position;
    return glm::length(way) < longestEdge && std::abs(glm::dot(way, from.normal)) < mostError &&
           std::abs(from.colour[1] - to.colour[1]) < mostColourChange;
}

// Merges neighbouring vertices, the nearest ones first. The neighbours of a vertex that has moved stay where
// they are in this round, because otherwise a triangle could turn over.
void Thin(std::vector<Index>& triangles, const std::vector<Mesh::Vertex>& vertices) {
    const Neighbours neighbours(triangles, vertices.size());
    const Index count = Index(vertices.size());
    std::vector<bool> stays(count);
    for (Index from = 0; from < count; ++from)
        for (const Index to : neighbours.Of(from))
            if (std::ranges::find(neighbours.Of(to), from) == neighbours.Of(to).end())
                stays[from] = stays[to] = true;
    std::vector<std::pair<float, Edge>> slides;
    for (Index from = 0; from < count; ++from)
        for (const Index to : neighbours.Of(from))
            if (!stays[from] && MaySlide(vertices[from], vertices[to]))
                slides.push_back({glm::distance(vertices[from].position, vertices[to].position), {from, to}});
    std::ranges::sort(slides);
    std::vector<Index> goesTo(count);
    std::iota(goesTo.begin(), goesTo.end(), 0);
    for (const auto& [length, edge] : slides) {
        if (stays[edge.first] || goesTo[edge.first] != edge.first) continue;
        goesTo[edge.first] = edge.second;
        for (const Index next : neighbours.Of(edge.first)) stays[next] = true;
    }
    std::vector<Index> kept;
    for (std::size_t i = 0; i < triangles.size(); i += 3) {
        const Index a = goesTo[triangles[i]], b = goesTo[triangles[i + 1]], c = goesTo[triangles[i + 2]];
        if (a != b && b != c && c != a) kept.insert(kept.end(), {a, b, c});
    }
    triangles = std::move(kept);
}

}  // namespace

void Mesh::MakeFarTriangles() {
    farIndices.clear();
    for (Part& part : parts) {
        std::vector<Index> triangles(indices.begin() + part.first, indices.begin() + part.first + part.count);
        for (int round = 0; round < rounds; ++round) Thin(triangles, vertices);
        part.farFirst = int(farIndices.size());
        part.farCount = int(triangles.size());
        farIndices.insert(farIndices.end(), triangles.begin(), triangles.end());
    }
}

}  // namespace platform
