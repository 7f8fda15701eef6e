// Designs an outfit: the screen for that is open. Then the work on it begins at a workbench.
#pragma once
#include "characters/states/house/BaseHouseState.h"
#include "platform/core/Event.h"

struct EventCreateModaSet_Think;

class PlayerCreateModaSetState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    void OpenDesign();
    void OnGoToThink(const EventCreateModaSet_Think& design);
    void OnGoToThinkDirect();  // there is such an outfit already

    platform::Subscription design_, known_;
    bool isOpened_ = false, hasGoneToThink = false;
};
