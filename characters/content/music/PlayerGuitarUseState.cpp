#include "characters/content/music/PlayerGuitarUseState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/TObject.h"

STATE(PlayerGuitarUseState, PS_GuitarUse)

void PlayerGuitarUseState::OnEnterState() {
    BaseHouseState::OnEnterState();
    if (tObject) tObject->isBeingUsed = true;
    if (CameOnFoot()) manager.AnimatorSetTrigger("play_guitar");
}

void PlayerGuitarUseState::OnUpdate() {
    if (const platform::SceneObject* spot = GetSpot()) TurnTo(spot->GetTurn(), 10);
    // Wait while the person takes the guitar or puts it back.
    if (!IsBodyAtRest("guitar") && !IsBodyAtRest("idle")) return;
    if (GoesOn(EPlayerActions::PA_UseGuitar)) Commit(VidstarAction::Recording);
}

void PlayerGuitarUseState::OnExitState() {
    BaseHouseState::OnExitState();
    if (tObject) tObject->isBeingUsed = false;
}
