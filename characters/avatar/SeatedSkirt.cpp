#include "characters/avatar/SeatedSkirt.h"

#include <cmath>

#include "platform/animation/Skeleton.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(SeatedSkirt)

void SeatedSkirt::Awake() {
    skeleton_ = GetObject().NeedComponent<Skeleton>();
    hips_ = skeleton_->Find("hips");
    back_ = skeleton_->Find("skirt_back");
}

// Changes the shape of skirts and mantles when the person sits down. The angle between skirt and hips shows
// this.
void SeatedSkirt::LateUpdate() {
    if (hips_ < 0 || back_ < 0) return;
    const auto joints = skeleton_->GetMatrices();
    const float hangs = glm::dot(vec3(joints[std::size_t(hips_)][1]), vec3(joints[std::size_t(back_)][1]));
    const float raised = glm::clamp((.75f - hangs) / .5f, 0.f, 1.f);
    const float seated = std::round(raised * 6) / 6;
    skeleton_->SetMorph("sentada", seated);
    skeleton_->SetMorph("asiento", seated);
    skeleton_->SetMorph("abrigo", -seated);  // on the legs, a skirt is flat enough for any coat
}
