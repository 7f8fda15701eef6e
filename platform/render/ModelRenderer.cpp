#include "platform/render/ModelRenderer.h"

#include "platform/animation/Skeleton.h"
#include "platform/render/Solid.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(ModelRenderer, model, castsShadow, isLit, alpha, outline, tint1, tint2, tint3, tint4)

ModelRenderer::ModelRenderer() {
    solid_ = std::make_unique<Solid>();
}

void ModelRenderer::Awake() {
    skeleton_ = GetObject().GetComponent<Skeleton>();
    if (model) SetModel(model);
}

void ModelRenderer::SetModel(std::shared_ptr<Model> newModel) {
    for (const Ref<SceneObject>& node : nodes_)
        if (node) node->Destroy();
    nodes_.clear();
    model = std::move(newModel);
    solid_->SetModel(model, false);
    SetMaterials(model ? model->materials : std::vector<std::shared_ptr<Material>>());
    if (!model) return;
    for (const Model::Node& node : model->nodes) {
        SceneObject& parent = node.parent < 0 ? GetObject() : *nodes_[std::size_t(node.parent)];
        SceneObject& object = parent.AddChild(node.name);
        object.layer = GetObject().layer;
        object.SetLocalPosition(node.position);
        object.SetLocalTurn(node.turn);
        object.SetLocalScale(node.scale);
        nodes_.emplace_back(object);
    }
}

SceneObject* ModelRenderer::GetNode(int index) const {
    return nodes_.at(std::size_t(index)).Get();
}

Box ModelRenderer::GetBounds() const {
    const_cast<ModelRenderer*>(this)->Follow();
    solid_->MeasureBounds();
    return solid_->bounds;
}

// A Skeleton on the same object moves the model's nodes that have the names of its joints.
void ModelRenderer::FollowSkeleton() {
    if (!skeleton_ || skeleton_->GetPoseNumber() == poseNumber_) return;
    poseNumber_ = skeleton_->GetPoseNumber();
    const std::span<const mat4> joints = skeleton_->GetMatrices();
    for (std::size_t i = 0; i < nodes_.size(); ++i) {
        const int joint = skeleton_->Find(model->nodes[i].name);
        if (joint < 0 || !nodes_[i]) continue;
        const mat4 place = GetObject().GetMatrix() * joints[std::size_t(joint)];
        nodes_[i]->SetPosition(vec3(place[3]));
        nodes_[i]->SetTurn(glm::quat_cast(glm::mat3(
            glm::normalize(vec3(place[0])), glm::normalize(vec3(place[1])), glm::normalize(vec3(place[2])))));
    }
}

void ModelRenderer::Follow() {
    FollowSkeleton();
    for (std::size_t i = 0; i < nodes_.size(); ++i) {
        const SceneObject* node = nodes_[i].Get();
        if ((!node || !node->IsActive()) != solid_->hiddenNodes[i]) {
            solid_->hiddenNodes[i] = !solid_->hiddenNodes[i];
            ++solid_->hidings;
        }
        if (!node || node->GetMatrix() == solid_->places[i]) continue;
        solid_->places[i] = node->GetMatrix();
        solid_->hasMoved = true;
    }
}

}  // namespace platform
