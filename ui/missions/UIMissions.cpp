#include "ui/missions/UIMissions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMissions, UIGenericScreen)

void UIMissions::selectMission(UIMissionsBox& row) {
    UNBUILT;
}
void UIMissions::selectMission(const BoxMissionData& data) {
    UNBUILT;
}
void UIMissions::OnButtonClose() {
    UNBUILT;
}
void UIMissions::OnHUDOption(HUDOptions option) {
    UNBUILT;
}
void UIMissions::LBClick() {
    UNBUILT;
}
void UIMissions::RBClick() {
    UNBUILT;
}
void UIMissions::OnAddRemoveColab() {
    UNBUILT;
}
void UIMissions::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIMissions::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIMissions::FillData() {
    UNBUILT;
}
void UIMissions::Update() {
    UNBUILT;
}
void UIMissions::OnDisable() {
    UNBUILT;
}
