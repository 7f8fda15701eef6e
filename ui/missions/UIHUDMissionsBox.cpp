#include "ui/missions/UIHUDMissionsBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIHUDMissionsBox, type)

void UIHUDMissionsBox::Init(UIHUDMissions& parent) {
    UNBUILT;
}
void UIHUDMissionsBox::InitMission(DAO::Mission& mission, const DAO::Mission_data& missionData) {
    UNBUILT;
}
void UIHUDMissionsBox::InitObjective(LifeObjective objective) {
    UNBUILT;
}
void UIHUDMissionsBox::InitStory(Story& story) {
    UNBUILT;
}
void UIHUDMissionsBox::InitNarrativa(EObjetivo objective) {
    UNBUILT;
}
void UIHUDMissionsBox::InitNetwork(const DAO::Network& network, DAO::Network_user& member) {
    UNBUILT;
}
void UIHUDMissionsBox::InitExam() {
    UNBUILT;
}
void UIHUDMissionsBox::RefreshMission() {
    UNBUILT;
}
void UIHUDMissionsBox::RefreshObjective() {
    UNBUILT;
}
void UIHUDMissionsBox::RefreshStory() {
    UNBUILT;
}
void UIHUDMissionsBox::RefreshNarrativa() {
    UNBUILT;
}
void UIHUDMissionsBox::RefreshNetwork() {
    UNBUILT;
}
void UIHUDMissionsBox::Hide() {
    UNBUILT;
}
void UIHUDMissionsBox::DoAnimationIn_New() {
    UNBUILT;
}
void UIHUDMissionsBox::DoAnimationOut_Success() {
    UNBUILT;
}
void UIHUDMissionsBox::DoAnimationOut_Fail() {
    UNBUILT;
}
void UIHUDMissionsBox::DoAnimationOut_Normal() {
    UNBUILT;
}
void UIHUDMissionsBox::OnChannelSubsChange() {
    UNBUILT;
}
void UIHUDMissionsBox::OnChannelViewsChange() {
    UNBUILT;
}
void UIHUDMissionsBox::OnMissionRefresh() {
    UNBUILT;
}
void UIHUDMissionsBox::OnExamDone() {
    UNBUILT;
}
void UIHUDMissionsBox::Update() {
    UNBUILT;
}
