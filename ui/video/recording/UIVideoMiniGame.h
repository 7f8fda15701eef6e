// A small arcade game, drawn by chance, while a video is being made.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Ref.h"
#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

class MiniGameAbstract;
namespace platform {
class Label;
class ProgressBar;
}  // namespace platform

class UIVideoMiniGame : public UIWindowScreen {
public:
    static platform::Ref<MiniGameAbstract> GetActualGame() { return actualMiniGame; }  // or none
    void ButtonStartGame();
    void ButtonQuitMinigame();  // on with the video
    void OnButtonClose() override { ButtonQuitMinigame(); }
    bool WaitsForPlayer() const override;
    void OnGameEnded(float points);

    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;

    // ---- Set by its template.
    std::vector<std::string> miniGames;  // templates to choose from
    Node miniGameParent, startGameTelon, endGameTelon;
    platform::Ref<platform::Button> startButton, quitButton;
    platform::Ref<platform::Label> roundText, timeleft, resultText;
    platform::Ref<platform::ProgressBar> fillBar;
    std::vector<Node> lifes;

private:
    void ShowLifes(int fails);

    static platform::Ref<MiniGameAbstract> actualMiniGame;
    double timeCount = 0;  // when the figures were refreshed
};
