// Dyes something at a workbench. The save knows how long that still takes; the color is there however it
// ends.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"

class BaseDyeingState : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

    float MaxTime() const;

    float LeftTime = 0;  // seconds at the game's normal speed

protected:
    virtual float* TimeOfJob() = 0;  // in its row; none if nothing was paid for
    virtual void ApplyJob() = 0;
    virtual void DeleteJob() = 0;

private:
    void ShowSteam() const;  // nobody sees how the look changes

    bool hasJob_ = false;
    float untilChange_ = 0;  // seconds, once the time is up
};
