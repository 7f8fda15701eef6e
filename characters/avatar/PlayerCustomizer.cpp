#include "characters/avatar/PlayerCustomizer.h"

#include "characters/avatar/BipedBones.h"
#include "characters/avatar/SkinnedMeshCombiner.h"
#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PlayerCustomizer, animator_controller_to_use, animator_face_to_use, animatorsBasic,
          currentAnimatorFaceExpression, bipedBones, smc)

void PlayerCustomizer::Customize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback,
                                 bool visibleOnFinish) {
    UNBUILT;
}
platform::Routine PlayerCustomizer::cCustomize(std::shared_ptr<AvatarData> data,
                                               Callback_OnFinishedCustomize callback, bool visibleOnFinish,
                                               bool ignoreEventsListener) {
    return UNBUILT;
}
std::shared_ptr<AvatarData> PlayerCustomizer::GetCurrentAvatar() const {
    return UNBUILT;
}
platform::Ref<platform::Animator> PlayerCustomizer::CurrentAnimatorRoot() const {
    return UNBUILT;
}
platform::Ref<platform::Animator> PlayerCustomizer::GetAnimatorExpression() const {
    return UNBUILT;
}
void PlayerCustomizer::SetAnimatorExpression(platform::Ref<platform::Animator> animator) {
    UNBUILT;
}
void PlayerCustomizer::SetBlendShapeValue(platform::SkinnedModel* piece, std::string_view key, float value) {
    UNBUILT;
}
void PlayerCustomizer::ReleaseMemory(bool didPackMaterials) {
    UNBUILT;
}
void PlayerCustomizer::Awake() {
    UNBUILT;
}
