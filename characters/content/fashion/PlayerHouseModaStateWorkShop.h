// Records how one sews, dyes, or does hair and make-up.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"
#include "characters/content/video/Webcam.h"

class PlayerHouseModaStateWorkShop : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    Webcam webcam_;
};
