// The triangles of a .glb file: nodes with their places, parts with their materials, joints, morphs.
//     std::shared_ptr<Model> desk = Model::Load("house/desk");
// How such a file is made stands in art/README.md.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

class Material;
class Mesh;

class Model : public Resource {
public:
    struct Node {  // a parent stands before its children
        std::string name;
        int parent = -1;
        vec3 position{0}, scale{1};
        quat turn{1, 0, 0, 0};
        bool hasTriangles = false;
        std::vector<std::string> hides;  // parts of the body that this piece of clothing covers

        mat4 Place() const;  // as seen from its parent
    };
    struct Joint {
        std::string name;
        mat4 inverseBind{1};
        // The ball around what hangs on it, as the joint sees it, and its mean colour (linear).
        vec3 centre{0};
        float radius = 0;
        vec3 colour{0};
    };

    Model();
    ~Model() override;
    static std::shared_ptr<Model> Load(std::string_view path);  // a striped box if it can't
    static std::shared_ptr<Model> StandIn();

    std::vector<Node> nodes;
    std::unique_ptr<Mesh> mesh;  // the triangles of all nodes together
    std::vector<std::shared_ptr<Material>> materials;
    std::vector<Joint> joints;  // empty if it isn't skinned
    Box bounds;                 // with every node in its place

    int FindNode(std::string_view name) const;  // -1 if there is none
    int CountTriangles() const;
};

}  // namespace platform
