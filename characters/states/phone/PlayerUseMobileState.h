// Plays on a phone that lies around.
#pragma once
#include "characters/machine/BasePlayerState.h"

class TObject;

class PlayerUseMobileState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void LeaveGame() const;

    platform::Ref<TObject> tObject;
    bool onceGenericCameraChange = false;
};
