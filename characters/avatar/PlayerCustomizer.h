// Makes the body that one sees of an AvatarData: hangs a piece for each slot on the skeleton and tints it.
//     player.NeedComponent<PlayerCustomizer>().Customize(look, {}, true);
// It is done when the call returns. A new look makes only those pieces anew that changed.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Animator;
class SkinnedModel;
}  // namespace platform
class AvatarData;
class BipedBones;
class SkinnedMeshCombiner;

class PlayerCustomizer : public platform::Component {
public:
    using Callback_OnFinishedCustomize = std::function<void()>;

    void Customize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback = {},
                   bool visibleOnFinish = true);
    // The same for routines that wait for it. Without events no prop comes into the hands.
    platform::Routine cCustomize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback,
                                 bool visibleOnFinish, bool ignoreEventsListener);
    std::shared_ptr<AvatarData> GetCurrentAvatar() const;

    platform::Ref<platform::Animator> CurrentAnimatorRoot() const;
    platform::Ref<platform::Animator> GetAnimatorExpression() const;  // moves the face
    void SetAnimatorExpression(platform::Ref<platform::Animator> animator);
    static void SetBlendShapeValue(platform::SkinnedModel* piece, std::string_view key, float value);
    void ReleaseMemory(bool didPackMaterials);

    std::string animator_controller_to_use = "Animator/Bip Controller";
    std::string animator_face_to_use = "Animator/Face Controller";
    std::vector<platform::Ref<platform::Animator>> animatorsBasic;
    platform::Ref<platform::Animator> currentAnimatorFaceExpression;
    platform::Ref<BipedBones> bipedBones;
    platform::Ref<SkinnedMeshCombiner> smc;  // its root is the skeleton

    void Awake() override;
};
