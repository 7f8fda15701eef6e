// Cuts one part out of a mesh: the triangles that one of its materials covers.
#pragma once
#include <memory>

namespace platform {
class Mesh;
}

struct MeshCreationHelper {
    static std::unique_ptr<platform::Mesh> CreateMesh(const platform::Mesh& oldMesh, int subIndex);
};
