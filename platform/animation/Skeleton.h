// The pose of one body: where its joints are now, and how far its face is drawn into a smile.
//     <Skeleton rig="people/skeleton"/>
//     skeleton.Joint("hand.R").AddChild(std::move(guitar));     // the guitar follows the hand
// An Animator on the same object moves it. Whatever draws a model on this object or below reads the
// matrices here and binds them to its own joints and nodes by name: skinned clothes, but also a door
// whose leaf is a node of the model.
#pragma once
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "platform/animation/Rig.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {

class Skeleton : public Component {
public:
    struct Morph {
        std::string name;
        float weight = 0;  // 0 to 1
    };

    std::shared_ptr<Rig> rig;

    int Find(std::string_view joint) const { return rig ? rig->Find(joint) : -1; }  // -1 if there is none
    std::span<const mat4> GetMatrices() const;  // from each joint to this object, in the rig's order
    std::uint32_t GetPoseNumber() const {
        return poseNumber_;
    }  // another one whenever a joint or a morph moved

    // An object below this one that follows the joint. It throws if there is no such joint.
    SceneObject& Joint(std::string_view name);

    // Face and body shapes by name. They hold for every piece that has a morph of that name.
    void SetMorph(std::string_view name, float weight);
    float GetMorph(std::string_view name) const;
    const std::vector<Morph>& GetMorphs() const { return morphs_; }

    // How sturdy somebody is there: wide and deep, 1 as the model was made. What hangs on the joint doesn't
    // move.
    void SetGirth(std::string_view joint, float girth);

    // For whatever moves the joints: change the pose, then say so.
    std::vector<JointPose>& EditPose();
    void PoseChanged();
    void Rest();  // back to how the rig was made

    void Awake() override;

private:
    struct Follower {
        int joint;
        Ref<SceneObject> object;
    };
    void Prepare() const;
    void Compute() const;
    void Place(const Follower& follower) const;

    mutable std::vector<JointPose> pose_;
    mutable std::vector<mat4> matrices_;
    mutable std::shared_ptr<Rig> prepared_;  // the rig that pose_ belongs to
    std::vector<Follower> followers_;
    std::vector<Morph> morphs_;
    std::vector<std::pair<std::size_t, float>> girths_;  // joints, and how much wider they are
    std::uint32_t poseNumber_ = 1;
};

}  // namespace platform
