/*
 * Copies one part of a mesh into a new mesh that holds only the vertices its triangles use. A map
 * from old to new numbers first gathers those vertices, then guides both their copying and the
 * rewriting of the indices.
 */
#include "characters/avatar/MeshCreationHelper.h"

#include <map>

#include "platform/render/Mesh.h"

using platform::Mesh;

std::unique_ptr<Mesh> MeshCreationHelper::CreateMesh(const Mesh& oldMesh, int subIndex) {
    const Mesh::Part& part = oldMesh.parts.at(std::size_t(subIndex));
    const auto first = oldMesh.indices.begin() + part.first, last = first + part.count;
    std::map<std::uint32_t, std::uint32_t> numbers;  // old and new, in the old order
    for (auto index = first; index != last; ++index) numbers[*index];

    auto cut = std::make_unique<Mesh>();
    // Old indices 7, 9, 7, 4 become 1, 2, 1, 0.
    for (auto& [old, fresh] : numbers) {
        fresh = std::uint32_t(cut->vertices.size());
        cut->vertices.push_back(oldMesh.vertices[old]);
        if (!oldMesh.places.empty()) cut->places.push_back(oldMesh.places[old]);
    }
    for (auto index = first; index != last; ++index) cut->indices.push_back(numbers[*index]);
    cut->parts = {{part.node, part.material, 0, part.count}};
    cut->Measure(part.node + 1);
    return cut;
}
