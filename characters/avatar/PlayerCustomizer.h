// Makes the body that one sees of an AvatarData: hangs a piece for each place on the skeleton and tints it.
//     player.NeedComponent<PlayerCustomizer>().Customize(look);
// It is done when the call returns. A new look touches only those pieces that are different. The body is the
// template people/body; what its pieces are like is written in assets/people/README.md.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class SkinnedModel;
}  // namespace platform
class AvatarData;
class BipedBones;
class SkinnedMeshCombiner;
enum class ClothType : int;

class PlayerCustomizer : public platform::Component {
public:
    using Callback_OnFinishedCustomize = std::function<void()>;

    void Customize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback = {},
                   bool visibleOnFinish = true);
    // The same as a routine. With `ignoreEventsListener`, animation events can't put things into the hands.
    platform::Routine cCustomize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback,
                                 bool visibleOnFinish, bool ignoreEventsListener);
    std::shared_ptr<AvatarData> GetCurrentAvatar() const { return currentAvatar; }

    platform::Ref<platform::Animator> CurrentAnimatorRoot() const;
    platform::Ref<platform::Animator> GetAnimatorExpression() const { return currentAnimatorFaceExpression; }
    // A shape of one piece, 0 to 1. Nothing happens if it has no such shape.
    static void SetBlendShapeValue(platform::SkinnedModel* piece, std::string_view key, float value);
    platform::SkinnedModel* GetPiece(ClothType type) const;  // none if nothing is seen there

    void TakeOffHat(bool off);  // for a while: it stays part of the look

    std::string costume;  // one model for the whole figure, instead of pieces: Mom, the guard
    std::string animator_controller_to_use =
        "Animator/Bip Controller";  // women have one of their own beside it
    std::string animator_face_to_use = "Animator/Face Controller";
    std::vector<platform::Ref<platform::Animator>> animatorsBasic;    // the body
    platform::Ref<platform::Animator> currentAnimatorFaceExpression;  // the face
    platform::Ref<BipedBones> bipedBones;
    platform::Ref<SkinnedMeshCombiner> smc;  // its root is the skeleton

    void Awake() override;

private:
    void Build(bool ignoreEventsListener);
    void Animate(bool ignoreEventsListener);
    struct PieceLook {  // the model and colours that a piece is shown with
        std::string model, texture;
        platform::Colour main, trim, skin, hair;
        bool operator==(const PieceLook&) const = default;
    };
    void Wear(ClothType type, const std::string& model);
    void Tint(ClothType type, const PieceLook& shown);
    void PaintFace(bool isHidden);
    void SetShapes();
    void SetControllers();

    std::shared_ptr<AvatarData> currentAvatar;
    std::map<ClothType, platform::Ref<platform::SkinnedModel>> pieces_;
    std::map<ClothType, PieceLook> worn_;
    platform::Ref<platform::SkinnedModel> makeup_;
    std::int64_t painted_ = 0;  // the make-up on the face
    bool isHatOff_ = false;
};
