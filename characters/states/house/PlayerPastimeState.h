// Washes, plays, or does what else a TPastime offers, for as long as that says.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class TPastime;

class PlayerPastimeState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;
    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    TPastime* GetPastime() const;
    void Begin(TPastime& pastime);

    bool hasBegun_ = false;
    float spent_ = 0;  // seconds
    platform::Ref<platform::SceneObject> inHands_;
};
