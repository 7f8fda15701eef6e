// Shows a model that stands, or moves as a whole or by its nodes: furniture, doors, props.
//     <ModelRenderer model="house/desk"/>
// Every node of the model becomes a child object of the same name, so the game finds "seat" or "screen"
// with Find, and moving the object "door" opens it.
#pragma once
#include <memory>
#include <vector>

#include "platform/render/Model.h"
#include "platform/render/Renderer.h"

namespace platform {

class SceneObject;
class Skeleton;

class ModelRenderer : public Renderer {
public:
    ModelRenderer();

    std::shared_ptr<Model> model;  // before it awakes; later call SetModel

    void SetModel(std::shared_ptr<Model> model);
    Box GetBounds() const override;
    SceneObject* GetNode(int index) const;  // where a node of the model is now

    void Awake() override;

private:
    void Follow() override;
    void FollowSkeleton();
    std::vector<Ref<SceneObject>> nodes_;
    Ref<Skeleton> skeleton_;
    std::uint32_t poseNumber_ = 0;
};

}  // namespace platform
