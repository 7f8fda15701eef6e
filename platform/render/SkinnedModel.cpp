#include "platform/render/SkinnedModel.h"

#include <epoxy/gl.h>

#include "platform/animation/Skeleton.h"
#include "platform/core/Log.h"
#include "platform/render/Gpu.h"
#include "platform/render/Solid.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(SkinnedModel, model, castsShadow, isLit, alpha, outline, tint1, tint2, tint3, tint4)

SkinnedModel::SkinnedModel() {
    solid_ = std::make_unique<Solid>();
}

SkinnedModel::~SkinnedModel() {
    Gpu::Free(Gpu::Kind::Buffer, vertices_);
    Gpu::Free(Gpu::Kind::VertexArray, solid_->ownArray);
}

void SkinnedModel::Awake() {
    skeleton_ = GetObject().FindComponentAbove<Skeleton>();
    if (!skeleton_) LogWarning(Path(), ": there is no Skeleton above to hang it on");
    if (model) SetModel(model);
}

void SkinnedModel::SetModel(std::shared_ptr<Model> newModel) {
    model = std::move(newModel);
    boundTo_ = nullptr;
    poseNumber_ = 0;
    Gpu::Free(Gpu::Kind::Buffer, std::exchange(vertices_, 0));
    Gpu::Free(Gpu::Kind::VertexArray, std::exchange(solid_->ownArray, 0));
    solid_->SetModel(model, model && !model->joints.empty());
    weights_.assign(model ? model->mesh->morphs.size() : 0, {});
    SetMaterials(model ? model->materials : std::vector<std::shared_ptr<Material>>());
}

void SkinnedModel::SetMorph(std::string_view name, float weight) {
    for (std::size_t i = 0; i < weights_.size(); ++i)
        if (model->mesh->morphs[i].name == name) weights_[i].own = weight;
}

Box SkinnedModel::GetBounds() const {
    const_cast<SkinnedModel*>(this)->Follow();
    solid_->MeasureBounds();
    return solid_->bounds;
}

void SkinnedModel::Follow() {
    if (!model) return;
    ApplyMorphs();
    const SceneObject& body = skeleton_ ? skeleton_->GetObject() : GetObject();
    const mat4& place = body.GetMatrix();
    const std::uint32_t pose = skeleton_ ? skeleton_->GetPoseNumber() : 1;
    if (skeleton_ && boundTo_ != skeleton_->rig) {
        boundTo_ = skeleton_->rig;
        joints_.clear();
        for (const Model::Joint& joint : model->joints) joints_.push_back(skeleton_->Find(joint.name));
        poseNumber_ = 0;
    }
    if (pose == poseNumber_ && place == place_) return;
    poseNumber_ = pose, place_ = place;
    solid_->hasMoved = true;
    if (!solid_->bends) {  // a model without joints moves as a whole
        for (std::size_t i = 0; i < model->nodes.size(); ++i) {
            const Model::Node& node = model->nodes[i];
            solid_->places[i] =
                (node.parent < 0 ? place : solid_->places[std::size_t(node.parent)]) * node.Place();
        }
        return;
    }
    const std::span<const mat4> now = skeleton_ ? skeleton_->GetMatrices() : std::span<const mat4>();
    for (std::size_t i = 0; i < model->joints.size(); ++i) {
        const int joint = i < joints_.size() ? joints_[i] : -1;
        solid_->places[i] =
            joint < 0 ? place : place * now[std::size_t(joint)] * model->joints[i].inverseBind;
    }
}

// Moves the vertices as the morphs (changes of the model's shape) say. The CPU does this, because few
// vertices have morphs, and faces rest most of the time.
void SkinnedModel::ApplyMorphs() {
    bool changed = false;
    for (std::size_t i = 0; i < weights_.size(); ++i) {
        const float common = skeleton_ ? skeleton_->GetMorph(model->mesh->morphs[i].name) : 0;
        const float weight = std::clamp(weights_[i].own + common, 0.f, 1.f);
        if (std::abs(weight - weights_[i].drawn) < .004f && (weight != 0 || weights_[i].drawn == 0)) continue;
        weights_[i].drawn = weight;
        changed = true;
    }
    if (!changed || !Gpu::IsReady()) return;
    const Mesh& mesh = *model->mesh;
    std::vector<Mesh::Vertex> moved = mesh.vertices;
    for (std::size_t i = 0; i < weights_.size(); ++i)
        if (const float weight = weights_[i].drawn; weight != 0)
            for (std::size_t k = 0; k < mesh.morphs[i].vertices.size(); ++k)
                moved[mesh.morphs[i].vertices[k]].position += mesh.morphs[i].offsets[k] * weight;
    if (!vertices_) glGenBuffers(1, &vertices_);
    glBindBuffer(GL_ARRAY_BUFFER, vertices_);
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(moved.size() * sizeof(moved[0])), moved.data(), GL_STREAM_DRAW);
    if (!solid_->ownArray) solid_->ownArray = mesh.MakeArray(vertices_);
    solid_->hasMoved = true;
}

}  // namespace platform
