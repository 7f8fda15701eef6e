// Sits at the computer and does what the Vidstar has in mind: plays for a video, thinks, edits, answers
// comments, chats, or shops.
#pragma once
#include <memory>

#include "characters/content/video/DeskSeat.h"
#include "characters/content/video/Webcam.h"
#include "characters/states/house/BaseHouseState.h"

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
    enum class Way { Pause, Cancel, StepBack, BeginAnew };  // how somebody who can't stay leaves
    void Leave(Way way);
    bool TakeTurn();  // among those who want the same computer
    void BeginToSit();
    void SitDown();
    void Play();  // with a gamepad
    void Work();  // at the keyboard
    void ShowEnergy();
    void OpenShop();
    void OpenEditor();
    void CloseMonitor();
    void CheckWhetherToGo();
    bool IsMakingVideo() const;  // and the player decides about it
    TMonitor* FindMonitor(bool activeOnly) const;
    TMonitor* ShowMonitor();

    platform::Ref<TComputer> computer_;
    platform::Ref<THeadphone> headphones_;
    DeskSeat seat_{manager};
    Webcam webcam_;
    bool shopOnce_ = false;  // once for each visit
};
