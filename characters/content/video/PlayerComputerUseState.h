// Sits at the computer and does what the Vidstar has in mind: plays for a video, thinks, edits, answers
// comments, chats, or shops.
#pragma once
#include <memory>

#include "characters/machine/Settling.h"
#include "characters/states/house/BaseHouseState.h"

class RollingChair;
class TComputer;
class THeadphone;
class TMonitor;
class VideoMaker;

class PlayerComputerUseState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void RefreshTempVideoMaker();
    bool CheckTechHealth();  // true if the computer is too worn out to go on

    std::shared_ptr<VideoMaker> tempVideoMaker;  // that one works on here

private:
    enum class Way { Pause, Cancel, StepBack };  // how somebody who can't stay leaves
    void Leave(Way way);
    bool TakeTurn();  // among those who want the same computer
    void BeginToSit();
    bool Sit();   // false once one stands
    void Play();  // with a gamepad
    void Work();  // at the keyboard
    void ShowEnergy();
    void OpenShop();
    void OpenEditor();
    void ShowWebcam();
    void CheckWhetherToGo();
    bool IsMakingVideo() const;  // and the player decides about it
    TMonitor* FindMonitor(bool activeOnly) const;
    const platform::SceneObject* FindSeat() const;

    platform::Ref<TComputer> computer_;
    platform::Ref<THeadphone> headphones_;
    platform::Ref<RollingChair> chair_;
    Spot stand_;
    bool isSeated_ = false, isLeaving_ = false;
    bool shopOnce_ = false, filmsItself_ = false;  // once for each visit
};
