// The joints of somebody's body by which others hang things, and the body that one can click.
//     <Skeleton .../> with <Object name="Bip001"><BipedBones/></Object> below it
#pragma once
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Collider;
class Skeleton;
}  // namespace platform

class BipedBones : public platform::Component {
public:
    using Bone = platform::Ref<platform::SceneObject>;
    Bone headBone;
    Bone eyeBone;  // the face: its Animator moves it
    // Where things are held. They look upwards and ahead like the thing itself: put it there, without any
    // turn.
    Bone handBoneL, handBoneR;             // in one hand
    Bone padBone, handheldBone, bookBone;  // a gamepad, a handheld, a book or a tablet, in both
    std::vector<platform::Ref<platform::Collider>> colliders;

    void FindBones();  // before it awakes, if somebody needs them earlier
    platform::SceneObject& HoldAt(std::string_view joint);  // for what hangs there otherwise, as a guitar
    void ShowHeld(bool shown);                              // in hand and elsewhere
    const std::vector<platform::Ref<platform::Collider>>& AddColliders(bool isMainChar);

    void Awake() override;

private:
    static void MakeColliders(platform::Skeleton& skeleton);

    std::map<std::string, Bone, std::less<>> holds_;  // by joint
};
