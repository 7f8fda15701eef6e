// Thinks up a video, with notebook and pen.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerStandThink : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool HasLostSetUp() const;

    platform::Ref<platform::SceneObject> goLlibreta_, goBoli_;
};
