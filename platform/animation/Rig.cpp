/*
 * Keeps the joints of a model in a list where parents stand before their children, and finds them
 * by name or by descent. Load flattens the node tree of a .glb file into this order and the
 * constructor checks it, because IsBelow relies on it. Names are searched in a sorted list of
 * indices, so the joints keep their places.
 */
#include "platform/animation/Rig.h"

#include "platform/resources/GlbFile.h"

namespace platform {

mat4 JointPose::Matrix() const {
    const glm::mat3 axes = glm::mat3_cast(turn);
    // Scaling the columns of the turn means that a point is scaled first, then turned, then moved.
    return mat4(vec4(axes[0] * scale.x, 0), vec4(axes[1] * scale.y, 0), vec4(axes[2] * scale.z, 0),
                vec4(position, 1));
}

Rig::Rig(std::vector<Joint> joints) : joints_(std::move(joints)), byName_(joints_.size()) {
    for (std::size_t i = 0; i < joints_.size(); ++i) {
        if (joints_[i].parent >= int(i))
            throw std::runtime_error("a joint stands before its parent: " + joints_[i].name);
        byName_[i] = int(i);
    }
    std::sort(byName_.begin(), byName_.end(), [&](int a, int b) {
        const int order = joints_[std::size_t(a)].name.compare(joints_[std::size_t(b)].name);
        // Among equal names the lowest index comes first, and that is the one Find returns.
        return order < 0 || (order == 0 && a < b);
    });
}

int Rig::Find(std::string_view joint) const {
    const auto found =
        std::lower_bound(byName_.begin(), byName_.end(), joint,
                         [&](int i, std::string_view name) { return joints_[std::size_t(i)].name < name; });
    return found != byName_.end() && joints_[std::size_t(*found)].name == joint ? *found : -1;
}

// Parents have smaller indices, so the climb ends at above or passes it: from 5 with parent 2,
// looking for 3, it stops at 2 and gives false.
bool Rig::IsBelow(int joint, int above) const {
    while (joint > above) joint = joints_[std::size_t(joint)].parent;
    return joint == above;
}

std::shared_ptr<Rig> Rig::Load(std::string_view path) {
    return Resources::Get<Rig>(
        path, {".glb"},
        [](const Resources::File& file) {
            const GlbFile glb(file);
            std::vector<Joint> joints;
            const auto add = [&](const auto& self, int parentNode, int parentJoint) -> void {
                for (std::size_t i = 0; i < glb.nodes.size(); ++i) {
                    const GlbFile::Node& node = glb.nodes[i];
                    if (node.parent != parentNode) continue;
                    joints.push_back({node.name, parentJoint, {node.position, node.scale, node.turn}});
                    // Goes down before the next sibling, with the joint just added as the parent.
                    self(self, int(i), int(joints.size()) - 1);
                }
            };
            add(add, -1, -1);
            return std::make_shared<Rig>(std::move(joints));
        },
        [] { return std::make_shared<Rig>(std::vector<Joint>()); });
}

}  // namespace platform
