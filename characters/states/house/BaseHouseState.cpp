#include "characters/states/house/BaseHouseState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TActionObject.h"

void BaseHouseState::OnEnterState() {
    tObject = manager.currentOrderQueue ? manager.currentOrderQueue->targetObject : nullptr;
    manager.currentObject = tObject;
    if (manager.chrMoveto) manager.chrMoveto->Disable();
}

void BaseHouseState::OnExitState() {
    if (manager.chrMoveto) manager.chrMoveto->MakeAgent();
}

bool BaseHouseState::GoesOn(EPlayerActions action) {
    if (manager.currentAction == action && !tObject) {  // the thing was sold or replaced meanwhile
        if (manager.currentOrder == EOrderActions::OA_CreateVideo)
            manager.EndAction();  // the video looks for the new one
        else
            manager.CancelCurrentAction();
    }
    if (manager.currentAction == action) return true;
    manager.ChangeState(EPlayerStates::PS_Idle);
    return false;
}

platform::SceneObject* BaseHouseState::GetSpot() const {
    const auto* thing = dynamic_cast<const TActionObject*>(tObject.Get());
    return thing ? thing->trStart.Get() : nullptr;
}

bool BaseHouseState::CameOnFoot() const {
    return manager.previousStateEnum == EPlayerStates::PS_Idle ||
           manager.previousStateEnum == EPlayerStates::PS_Walk;
}

void BaseHouseState::Commit(VidstarAction action) {
    if (manager.vidstar && manager.vidstar->nextAction == action) manager.vidstar->JumpState(action, manager);
}
