// What all states share in which somebody uses a piece of furniture: the thing, where one stands, and when it
// ends.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/EPlayerActions.h"

class TObject;
enum class VidstarAction : int;

class BaseHouseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;  // takes the order's thing; one doesn't walk about meanwhile
    void OnExitState() override;

protected:
    // Asked first in each frame: false if the state has ended, because the action has, or the thing is gone.
    bool GoesOn(EPlayerActions action);
    virtual platform::SceneObject* GetSpot() const;  // in front of the thing
    bool CameOnFoot() const;
    void Commit(VidstarAction action);  // the Vidstar begins what was planned

    platform::Ref<TObject> tObject;
};
