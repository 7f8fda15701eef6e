#include "ui/hud/UIUserInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/hud/UIGameCollaboratorButton.h"
#include "ui/hud/effects/GainPulse.h"

COMPONENT(UIUserInfo, talentAlert, cardsAlert, expensesAlert, animEffectEXP, collaboratorButtons)

void UIUserInfo::UpdateXP(bool instant) {
    UNBUILT;
}
void UIUserInfo::InitCollaborators() {
    UNBUILT;
}
void UIUserInfo::ClearCollaborators() {
    UNBUILT;
}
void UIUserInfo::UpdateCollaboratorsState() {
    UNBUILT;
}
void UIUserInfo::OnMyChannelButtonClicked() {
    UNBUILT;
}
void UIUserInfo::OnButtonStatsClicked() {
    UNBUILT;
}
void UIUserInfo::OnButtonTalentsClicked() {
    UNBUILT;
}
void UIUserInfo::OnButtonCardsClicked() {
    UNBUILT;
}
void UIUserInfo::OnButtonWeeklyExpensesClicked() {
    UNBUILT;
}
void UIUserInfo::OpenMissions() {
    UNBUILT;
}
void UIUserInfo::OpenNetworks() {
    UNBUILT;
}
void UIUserInfo::OpenFriendsButton() {
    UNBUILT;
}
void UIUserInfo::OpenMovilMainButton() {
    UNBUILT;
}
void UIUserInfo::OnButtonCenterCharacter() {
    UNBUILT;
}
void UIUserInfo::OnMoneyChange(const EventMoneyChange& message) {
    UNBUILT;
}
void UIUserInfo::OnPhotoUpdate(const EventVidstarPhotoUpdate& message) {
    UNBUILT;
}
void UIUserInfo::OnPlayerChange() {
    UNBUILT;
}
void UIUserInfo::SetMoneyColor() {
    UNBUILT;
}
void UIUserInfo::EnterHoverAvatar() {
    UNBUILT;
}
void UIUserInfo::ExitHoverAvatar() {
    UNBUILT;
}
void UIUserInfo::HoverMoneyIn() {
    UNBUILT;
}
void UIUserInfo::HoverMoneyOut() {
    UNBUILT;
}
void UIUserInfo::CallNewHoverIn() {
    UNBUILT;
}
void UIUserInfo::CallNewHoverXPIn() {
    UNBUILT;
}
void UIUserInfo::Awake() {
    UNBUILT;
}
void UIUserInfo::OnEnable() {
    UNBUILT;
}
void UIUserInfo::OnDisable() {
    UNBUILT;
}
void UIUserInfo::Update() {
    UNBUILT;
}
