#include "ui/video/recording/UIVideoMiniGame.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIVideoMiniGame, UIWindowScreen)

platform::Ref<MiniGameAbstract> UIVideoMiniGame::actualMiniGame;

platform::Ref<MiniGameAbstract> UIVideoMiniGame::GetActualGame() {
    return UNBUILT;
}
void UIVideoMiniGame::ButtonStartGame() {
    UNBUILT;
}
void UIVideoMiniGame::ButtonQuitMinigame() {
    UNBUILT;
}
void UIVideoMiniGame::OnGameEnded(int points) {
    UNBUILT;
}
void UIVideoMiniGame::OnButtonClose() {
    UNBUILT;
}
void UIVideoMiniGame::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoMiniGame::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoMiniGame::FillData() {
    UNBUILT;
}
void UIVideoMiniGame::OnEnable() {
    UNBUILT;
}
void UIVideoMiniGame::Update() {
    UNBUILT;
}
