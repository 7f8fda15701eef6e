#include "ui/hud/UIGame.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/hud/UIRec.h"
#include "ui/hud/UITopEventCounter.h"
#include "ui/hud/UIUserInfo.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/missions/UIHUDMissions.h"

COMPONENT(UIGame, goBoxActions, goBoxVideos, userInfo, uiRec, uiTopEvents, uiBoxVideos, uiBoxMissions,
          uiBoxOptions, uiControlsInfo, uiActionsPanel, uiVideosPanel, uiLevelBox, uiMoneyBox, contentslider,
          publicationslider, eventslider, iconTutorialMobile)

void UIGame::Init() {
    UNBUILT;
}
void UIGame::EnableHUD(bool enable) {
    UNBUILT;
}
void UIGame::HideVideos() {
    UNBUILT;
}
void UIGame::ShowVideos() {
    UNBUILT;
}
void UIGame::ShowNotifications(bool show) {
    UNBUILT;
}
void UIGame::UpdateBoxOptionsAlerts() {
    UNBUILT;
}
void UIGame::ShowBoxOptions() {
    UNBUILT;
}
void UIGame::HideBoxOptions(int nextopenindex) {
    UNBUILT;
}
bool UIGame::IsBoxOptionsOpen() const {
    return UNBUILT;
}
bool UIGame::canShowHudOptions() const {
    return UNBUILT;
}
bool UIGame::canShowMobileOptions() const {
    return UNBUILT;
}
void UIGame::OnHUDMenu() {
    UNBUILT;
}
void UIGame::OnHUDOption(HUDOptions option) {
    UNBUILT;
}
void UIGame::OnShowMobilePhone() {
    UNBUILT;
}
void UIGame::OnCancelHUD() {
    UNBUILT;
}
void UIGame::OnFocusVideos() {
    UNBUILT;
}
void UIGame::OnFocusActions() {
    UNBUILT;
}
void UIGame::OnShowControlsInfo() {
    UNBUILT;
}
void UIGame::SetTargetIconTutorialMobile(platform::Ref<platform::SceneObject> target) {
    UNBUILT;
}
void UIGame::ShowIconTutorialMobile() {
    UNBUILT;
}
void UIGame::HideIconTutorialMobile() {
    UNBUILT;
}
void UIGame::UpdateChannelStatus(const EventChangeChannelStatus* message) {
    UNBUILT;
}
void UIGame::UpdateBuf(const EventBufChange& message) {
    UNBUILT;
}
void UIGame::Awake() {
    UNBUILT;
}
void UIGame::OnEnable() {
    UNBUILT;
}
void UIGame::OnDisable() {
    UNBUILT;
}
void UIGame::Update() {
    UNBUILT;
}
