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

class Mesh;
class Skeleton;

class SkinnedModel : public Renderer {
public:
    SkinnedModel();
    ~SkinnedModel() override;

    std::shared_ptr<Model> model;  // before it awakes; later call SetModel

    void SetModel(std::shared_ptr<Model> model);
    void SetPartVisible(std::string_view part, bool visible);  // what clothes cover, see Model::Node::hides
    void SetMorph(std::string_view name, float weight);        // 0 to 1; nothing if it has no such morph
    float GetMorph(std::string_view name) const;
    bool HasMorph(std::string_view name) const;
    Box GetBounds() const override;

    void Awake() override;

private:
    struct Bound;
    std::unique_ptr<Bound> bound_;
};

}  // namespace platform
