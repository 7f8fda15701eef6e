#include "world/objects/computer/THeadphone.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(THeadphone, TComputerPart)

void THeadphone::PutOnPlayer(Character character) {
    const BipedBones* bones = character ? character->GetBipedbones() : nullptr;
    if (!bones || !bones->eyeBone) return;
    GetObject().SetParent(*bones->eyeBone, false);
    GetObject().SetLocalPosition(platform::vec3(0));
    GetObject().SetLocalTurn(platform::quat(1, 0, 0, 0));
    GetObject().SetLocalScale(1);
}

void THeadphone::Remove() {
    if (!originalParent) return;
    GetObject().SetParent(*originalParent);
    GetObject().SetPosition(originalPosition);
    GetObject().SetTurn(originalRotation);
    GetObject().SetLocalScale(originalScale);
}
