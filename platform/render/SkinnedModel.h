// Shows a model that hangs on the joints of the Skeleton found on its object or above: people, their
// hair and clothes. Joints are bound by name, so any piece fits any skeleton that has them.
//     <SkinnedModel model="people/woman/body"/>   <SkinnedModel model="people/woman/top/tshirt"/>
//     body.SetMorph("smile", 1);
#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "platform/render/Model.h"
#include "platform/render/Renderer.h"

namespace platform {

class Rig;
class Skeleton;

class SkinnedModel : public Renderer {
public:
    SkinnedModel();
    ~SkinnedModel() override;

    std::shared_ptr<Model> model;  // before it awakes; later call SetModel

    void SetModel(std::shared_ptr<Model> model);
    void SetMorph(std::string_view name, float weight);  // 0 to 1; nothing if it has no such morph
    Box GetBounds() const override;

    void Awake() override;

private:
    void Follow() override;
    void ApplyMorphs();
    struct Weight {
        float own = 0, drawn = 0;
    };
    Ref<Skeleton> skeleton_;
    std::shared_ptr<Rig> boundTo_;
    std::vector<int> joints_;      // in the skeleton's rig, for each of the model's
    std::vector<Weight> weights_;  // for each morph
    std::uint32_t poseNumber_ = 0;
    mat4 place_{0};
    unsigned vertices_ = 0;  // with morphs applied; none while the face is at rest
};

}  // namespace platform
