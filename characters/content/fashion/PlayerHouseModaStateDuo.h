// Two talk about fashion: one shows an outfit, the other one has opinions.
#pragma once
#include "characters/content/video/BaseDuoState.h"
#include "characters/machine/StateData.h"

class PlayerHouseModaStateDuo : public BaseDuoState {
public:
    explicit PlayerHouseModaStateDuo(PlayerStateManager& manager);

    void OnExitState() override;

protected:
    platform::SceneObject* GetOwnSpot() const override;
    bool MayUse() override;
    void OnBegin() override;

private:
    ModaStateData modaData;
};
