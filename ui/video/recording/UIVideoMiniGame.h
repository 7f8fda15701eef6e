// A small arcade game while a video is being made.
#pragma once
#include "platform/core/Ref.h"
#include "ui/framework/UIWindowScreen.h"

class MiniGameAbstract;

class UIVideoMiniGame : public UIWindowScreen {
public:
    static platform::Ref<MiniGameAbstract> GetActualGame();  // the one that is played, or none
    void ButtonStartGame();
    void ButtonQuitMinigame();
    void OnGameEnded(int points);
    void OnButtonClose() override;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnEnable() override;
    void Update() override;

private:
    static platform::Ref<MiniGameAbstract> actualMiniGame;
};
