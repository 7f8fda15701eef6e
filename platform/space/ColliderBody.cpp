#include "platform/space/ColliderBody.h"

#include <glm/common.hpp>

#include "platform/render/Mesh.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"

namespace platform {
namespace {

const Model* ModelOf(const SceneObject& object) {
    const ModelRenderer* renderer = object.FindComponent<ModelRenderer>();
    return renderer ? renderer->model.get() : nullptr;
}

// Copies the model's triangles, with each node at its place.
void CopyTriangles(const Model& model, std::vector<vec3>& points, std::vector<int>& corners) {
    points.clear();
    std::vector<mat4> places;
    for (const Model::Node& node : model.nodes)
        places.push_back(node.parent < 0 ? node.Place() : places[std::size_t(node.parent)] * node.Place());
    for (const Mesh::Vertex& vertex : model.mesh->vertices)
        points.push_back(vec3(places[vertex.node] * vec4(vertex.position, 1)));
    corners.assign(model.mesh->indices.begin(), model.mesh->indices.end());
}

}  // namespace

void ColliderBody::MakeShape(const Collider& collider) {
    using Shape = Collider::Shape;
    scale = glm::max(glm::abs(collider.GetObject().GetScale()), vec3(1e-4f));
    centre = collider.centre;
    const Model* model = ModelOf(collider.GetObject());
    const float widest = std::max(scale.x, scale.z);
    object.setCollisionShape(nullptr);
    if (collider.shape == Shape::Ball) {
        shape = std::make_unique<btSphereShape>(collider.radius * std::max(widest, scale.y));
    } else if (collider.shape == Shape::Capsule) {
        const float radius = collider.radius * widest;
        shape =
            std::make_unique<btCapsuleShape>(radius, std::max(collider.height * scale.y - 2 * radius, 0.f));
    } else if (collider.shape == Shape::Mesh && model &&
               (CopyTriangles(*model, points, corners), !corners.empty())) {
        for (vec3& point : points) point *= scale;
        triangles = std::make_unique<btTriangleIndexVertexArray>(int(corners.size() / 3), corners.data(),
                                                                 int(3 * sizeof(int)), int(points.size()),
                                                                 &points[0].x, int(sizeof(vec3)));
        shape = std::make_unique<btBvhTriangleMeshShape>(triangles.get(), true);
    } else {
        vec3 size = collider.size;
        if (size == vec3(0)) {
            size = model ? model->bounds.Size() : vec3(1);
            if (model) centre += model->bounds.Centre();
        }
        shape = std::make_unique<btBoxShape>(ToBullet(glm::max(size * scale / 2.f, vec3(.001f))));
    }
    shape->setMargin(0);
    object.setCollisionShape(shape.get());
    moves = collider.GetObject().GetMoves() - 1;
}

void ColliderBody::Place(const Collider& collider) {
    const SceneObject& at = collider.GetObject();
    moves = at.GetMoves();
    const quat turn = at.GetTurn();
    object.setWorldTransform(
        btTransform(btQuaternion(turn.x, turn.y, turn.z, turn.w), ToBullet(at.ToWorld(centre))));
}

}  // namespace platform
