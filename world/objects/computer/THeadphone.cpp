#include "world/objects/computer/THeadphone.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"

COMPONENT_FROM(THeadphone, TComputerPart)

void THeadphone::PutOnPlayer(Character character) {
    const BipedBones* bones = character ? character->GetBipedbones() : nullptr;
    if (!bones || !bones->eyeBone) return;
    GetObject().SetParent(*bones->eyeBone, false);
    GetObject().SetLocalPosition({0, -.265f, -.165f});  // its cups at the ears
    GetObject().SetLocalTurn(platform::quat(1, 0, 0, 0));
    GetObject().SetLocalScale({2.45f, 2.5f, 1.9f});  // heads are large
    platform::Show(Node(GetObject().Find("stand")), false);
}

void THeadphone::Remove() {
    if (!originalParent) return;
    GetObject().SetParent(*originalParent);
    GetObject().SetPosition(originalPosition);
    GetObject().SetTurn(originalRotation);
    GetObject().SetLocalScale(originalScale);
    platform::Show(Node(GetObject().Find("stand")), true);
}
