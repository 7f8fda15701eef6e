#include "characters/avatar/Stature.h"

#include "platform/animation/Skeleton.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

Stature Stature::Of(std::int64_t vidstar) {
    Random chance{std::uint64_t(vidstar)};
    return Draw(chance, .965f, 1.03f);
}

Stature Stature::Draw(Random& chance, float smallest, float tallest) {
    return {.height = chance.Range(smallest, tallest), .girth = chance.Range(.92f, 1.18f)};
}

void Stature::Give(Skeleton& skeleton) const {
    skeleton.GetObject().SetLocalScale(vec3(height));
    for (const char* joint : {"hips", "spine", "chest", "thigh_l", "thigh_r", "skirt_front", "skirt_back"})
        skeleton.SetGirth(joint, girth);
    const float limbs = 1 + (girth - 1) * .6f;  // arms and shins vary less than the trunk
    for (const char* joint : {"shin_l", "shin_r", "arm_l", "arm_r", "forearm_l", "forearm_r"})
        skeleton.SetGirth(joint, limbs);
}
