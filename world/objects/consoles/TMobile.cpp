#include "world/objects/consoles/TMobile.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/utilities/TransformCopy.h"

COMPONENT_FROM(TMobile, TGenericConsole)

void TMobile::Start() {
    TGenericConsole::Start();
    parent_ = GetObject().GetParent();
    position_ = GetObject().GetPosition();
    turn_ = GetObject().GetTurn();
}

void TMobile::SetToPlayer(Character character) {
    const BipedBones* bones = character ? character->GetBipedbones() : nullptr;
    if (!bones || !bones->handBoneL) return;
    GetObject().SetParent(*bones->handBoneL, false);
    TransformCopy::GoToZero(GetObject());
    GetObject().SetActive(true);
}

void TMobile::LeaveMobile() {
    if (!parent_) return;
    GetObject().SetParent(*parent_);
    GetObject().SetPosition(position_);
    GetObject().SetTurn(turn_);
}
