/*
 * Turns a pose, one local transform for each joint, into matrices relative to the skeleton's
 * object. The first use after `rig` changes copies the rest pose of the new rig. Later changes go
 * through EditPose and then PoseChanged, which computes the matrices again, raises poseNumber_ and
 * moves the objects that follow joints.
 */
#include "platform/animation/Skeleton.h"

#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(Skeleton, rig)

void Skeleton::Prepare() const {
    if (prepared_ == rig) return;
    prepared_ = rig;
    pose_.clear();
    if (rig)
        for (const Rig::Joint& joint : rig->GetJoints()) pose_.push_back(joint.rest);
    matrices_.resize(pose_.size());
    Compute();
}

void Skeleton::Compute() const {
    for (std::size_t i = 0; i < pose_.size(); ++i) {
        // The parent's matrix comes from this same pass, so the rig has to list a parent before
        // its children.
        const int parent = rig->GetJoints()[i].parent;
        matrices_[i] = parent < 0 ? pose_[i].Matrix() : matrices_[std::size_t(parent)] * pose_[i].Matrix();
    }
    // Girth comes after the multiplication, so a wider joint doesn't widen its children. Columns 0
    // and 2 are the joint's x and z axes; its position in column 3 stays.
    for (const auto& [joint, girth] : girths_) {
        matrices_[joint][0] *= girth;
        matrices_[joint][2] *= girth;
    }
}

void Skeleton::Awake() {
    Prepare();
}

std::span<const mat4> Skeleton::GetMatrices() const {
    Prepare();
    return matrices_;
}

std::vector<JointPose>& Skeleton::EditPose() {
    Prepare();
    return pose_;
}

void Skeleton::PoseChanged() {
    Prepare();
    Compute();
    ++poseNumber_;
    std::erase_if(followers_, [](const Follower& follower) { return !follower.object; });
    for (const Follower& follower : followers_) Place(follower);
}

void Skeleton::Rest() {
    // Forgetting the rig makes Prepare copy the rest pose again. Girths and morphs stay as they
    // are.
    prepared_ = nullptr;
    PoseChanged();
}

void Skeleton::Place(const Follower& follower) const {
    const mat4& matrix = matrices_[std::size_t(follower.joint)];
    // quat_cast needs a pure rotation, so the lengths of the axes are taken out first and become
    // the object's scale.
    const vec3 scale(glm::length(vec3(matrix[0])), glm::length(vec3(matrix[1])),
                     glm::length(vec3(matrix[2])));
    follower.object->SetLocalPosition(vec3(matrix[3]));
    follower.object->SetLocalScale(scale);
    follower.object->SetLocalTurn(glm::quat_cast(
        glm::mat3(vec3(matrix[0]) / scale.x, vec3(matrix[1]) / scale.y, vec3(matrix[2]) / scale.z)));
}

SceneObject& Skeleton::Joint(std::string_view name) {
    const int joint = Find(name);
    if (joint < 0) throw std::runtime_error(Join(Path(), " has no joint \"", name, "\""));
    // Whoever asks for the same joint gets the same object, unless that is gone.
    for (const Follower& follower : followers_)
        if (follower.joint == joint && follower.object) return *follower.object;
    Prepare();
    SceneObject& object = GetObject().AddChild(std::string(name));
    followers_.push_back({joint, &object});
    Place(followers_.back());
    return object;
}

void Skeleton::SetGirth(std::string_view name, float girth) {
    const int joint = Find(name);
    if (joint < 0) throw std::runtime_error(Join(Path(), " has no joint \"", name, "\""));
    std::erase_if(girths_, [&](const auto& one) { return one.first == std::size_t(joint); });
    if (girth != 1) girths_.emplace_back(std::size_t(joint), girth);
    PoseChanged();
}

void Skeleton::SetMorph(std::string_view name, float weight) {
    auto morph =
        std::find_if(morphs_.begin(), morphs_.end(), [&](const Morph& one) { return one.name == name; });
    // A new morph starts at 0, so setting it to 0 adds it without raising poseNumber_.
    if (morph == morphs_.end()) morph = morphs_.insert(morph, {std::string(name), 0});
    if (morph->weight == weight) return;
    morph->weight = weight;
    ++poseNumber_;
}

float Skeleton::GetMorph(std::string_view name) const {
    for (const Morph& morph : morphs_)
        if (morph.name == name) return morph.weight;
    return 0;
}

}  // namespace platform
