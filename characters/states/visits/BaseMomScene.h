// The mother and the player play a scene, face to face. She brings the player into it and lets them go
// afterwards. Where she isn't in the same scene, the player only stands and watches her.
#pragma once
#include <string_view>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/EPlayerStates.h"

class BaseMomScene : public BasePlayerState {
public:
    struct Kind {
        EPlayerStates state;
        std::string_view momTrigger, playerTrigger, tag;
        bool isShownNear = true;  // else it is over before the camera would be there
    };
    BaseMomScene(PlayerStateManager& manager, const Kind& kind) : BasePlayerState(manager), kind_(kind) {}

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

    bool ReadyToStartAnimation() const { return IsBodyAtRest("idle"); }
    bool IsReadyFor(const PlayerStateManager& other) const {  // and looks at them
        return BasePlayerState::ReadyToStartAnimation(&other);
    }
    bool IsInAnimation() const { return IsBodyAtRest(kind_.tag); }

protected:
    virtual bool IsOver() { return ReadyToStartAnimation(); }  // asked every frame, once she has begun

    platform::Ref<PlayerStateManager> targetPlayer;
    bool didEnter = false;

private:
    void Lead();
    float waits_ = 0;  // seconds

    const Kind kind_;
};
