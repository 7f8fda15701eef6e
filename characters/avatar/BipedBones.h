// The joints of somebody's body that others need by name, and the body that one can click.
#pragma once
#include <map>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Collider;
class SceneObject;
}  // namespace platform

class BipedBones : public platform::Component {
public:
    using Bone = platform::Ref<platform::SceneObject>;
    Bone eyeBone, headBone;
    Bone padBone;   // where a gamepad is held
    Bone bookBone;  // where a book is held
    Bone handBoneL, handBoneR;
    std::vector<platform::Ref<platform::Collider>> colliders;

    std::map<std::string, Bone> GetBones() const;
    const std::vector<platform::Ref<platform::Collider>>& AddColliders(bool isMainChar);
};
