#include "platform/render/Model.h"

#include <glm/gtc/matrix_transform.hpp>

#include "platform/render/Material.h"
#include "platform/render/Mesh.h"
#include "platform/render/ModelReader.h"

namespace platform {

Model::Model() = default;
Model::~Model() = default;

mat4 Model::Node::Place() const {
    return glm::scale(glm::translate(mat4(1), position) * glm::mat4_cast(turn), scale);
}

std::shared_ptr<Model> Model::Load(std::string_view path) {
    return Resources::Get<Model>(path, {".glb"}, ReadModel, StandIn);
}

// Makes a box of half a metre with magenta stripes, for a model that is missing or can't be read.
std::shared_ptr<Model> Model::StandIn() {
    auto model = std::make_shared<Model>();
    model->nodes.push_back({"stand-in"});
    model->nodes[0].hasTriangles = true;
    model->materials.push_back(std::make_shared<Material>("stand-in"));
    model->mesh = std::make_unique<Mesh>();
    Mesh& mesh = *model->mesh;
    constexpr int stripes = 5;
    for (int axis = 0; axis < 3; ++axis)
        for (const float side : {-1.f, 1.f})
            for (int stripe = 0; stripe < stripes; ++stripe) {
                const std::uint32_t first = std::uint32_t(mesh.vertices.size());
                for (int corner = 0; corner < 4; ++corner) {
                    Mesh::Vertex vertex{};
                    const int u = (axis + 1) % 3, v = (axis + 2) % 3;
                    vertex.normal[axis] = side;
                    vertex.position[axis] = side * .25f;
                    vertex.position[u] = (corner & 1 ? .25f : -.25f) * side;
                    vertex.position[v] = -.25f + .5f * float(stripe + (corner >> 1)) / stripes;
                    vertex.position.y += .25f;
                    const bool magenta = stripe % 2 == 0;
                    const std::uint8_t colour[] = {std::uint8_t(magenta ? 255 : 50),
                                                   std::uint8_t(magenta ? 0 : 40),
                                                   std::uint8_t(magenta ? 255 : 60), 255};
                    std::copy(colour, colour + 4, vertex.colour);
                    mesh.vertices.push_back(vertex);
                }
                for (const std::uint32_t corner : {0u, 1u, 3u, 0u, 3u, 2u})
                    mesh.indices.push_back(first + corner);
            }
    mesh.parts.push_back({0, 0, 0, int(mesh.indices.size())});
    mesh.Measure(1);
    model->bounds = {{-.25f, 0, -.25f}, {.25f, .5f, .25f}};
    return model;
}

int Model::FindNode(std::string_view name) const {
    for (std::size_t i = 0; i < nodes.size(); ++i)
        if (nodes[i].name == name) return int(i);
    return -1;
}

int Model::CountTriangles() const {
    return mesh ? int(mesh->indices.size() / 3) : 0;
}

}  // namespace platform
