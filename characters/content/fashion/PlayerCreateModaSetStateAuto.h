// A teammate thinks up an outfit.
#pragma once
#include "characters/machine/StateData.h"
#include "characters/states/house/BaseHouseState.h"

class PlayerCreateModaSetStateAuto : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    void TellPlayer() const;

    ModaStateData modaData;
    bool isOn_ = false;
};
