// What can be moved in a model: its nodes, named joints from here on, each with its parent and where it
// rests. Every .glb file is one; all people share assets/people/skeleton.glb.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

struct JointPose {  // as seen from the parent
    vec3 position{0};
    vec3 scale{1};
    quat turn{1, 0, 0, 0};
    mat4 Matrix() const;
};

class Rig : public Resource {
public:
    struct Joint {
        std::string name;
        int parent = -1;  // stands before its children
        JointPose rest;
    };

    static std::shared_ptr<Rig> Load(std::string_view path);
    explicit Rig(std::vector<Joint> joints);

    const std::vector<Joint>& GetJoints() const { return joints_; }
    int Find(std::string_view joint) const;    // -1 if there is none
    bool IsBelow(int joint, int above) const;  // a joint is below itself

private:
    std::vector<Joint> joints_;
    std::vector<int> byName_;
};

}  // namespace platform
