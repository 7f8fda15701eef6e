#include "characters/avatar/BipedBones.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"

COMPONENT(BipedBones, eyeBone, headBone, padBone, bookBone, handBoneL, handBoneR, colliders)

std::map<std::string, BipedBones::Bone> BipedBones::GetBones() const {
    return UNBUILT;
}
const std::vector<platform::Ref<platform::Collider>>& BipedBones::AddColliders(bool isMainChar) {
    UNBUILT;
    static std::vector<platform::Ref<platform::Collider>> none;
    return none;
}
