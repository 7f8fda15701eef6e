// Sits at the computer: plays for a video, thinks, edits, answers comments, chats or shops.
#pragma once
#include "characters/machine/BasePlayerState.h"

class VideoMaker;

class PlayerComputerUseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void RefreshTempVideoMaker();
    bool CheckTechHealth();

    VideoMaker* tempVideoMaker = nullptr;
};
