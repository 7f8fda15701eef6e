#include "characters/avatar/BipedBones.h"

#include "platform/animation/Animator.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

using namespace platform;

COMPONENT(BipedBones)

void BipedBones::Awake() {
    FindBones();
}
void BipedBones::FindBones() {
    if (headBone) return;
    Skeleton* skeleton = GetObject().FindComponentAbove<Skeleton>();
    if (!skeleton) throw std::runtime_error("there is no Skeleton above");
    headBone = skeleton->Joint("head");
    eyeBone = skeleton->Joint("eyes");
    handBoneL = skeleton->Joint("grip_l");
    handBoneR = padBone = bookBone = skeleton->Joint("grip_r");
    if (!eyeBone->GetComponent<Animator>()) eyeBone->AddComponent<Animator>();
}

std::map<std::string, BipedBones::Bone> BipedBones::GetBones() const {
    std::map<std::string, Bone> bones;
    const SceneObject* body = GetObject().GetParent();
    (body ? *body : GetObject()).ForEach([&](const SceneObject& object) {
        if (!object.IsActive()) return false;
        bones.emplace(object.name, const_cast<SceneObject*>(&object));
        return true;
    });
    return bones;
}

const std::vector<Ref<Collider>>& BipedBones::AddColliders(bool) {
    UNBUILT;
    return colliders;
}
