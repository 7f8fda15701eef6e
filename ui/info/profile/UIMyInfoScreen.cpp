#include "ui/info/profile/UIMyInfoScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoScreen)

void UIMyInfoScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIMyInfoScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIMyInfoScreen::FillData() {
    UNBUILT;
}
void UIMyInfoScreen::ReFillData() {
    UNBUILT;
}
void UIMyInfoScreen::FillUserInfo() {
    UNBUILT;
}
void UIMyInfoScreen::ResetData() {
    UNBUILT;
}
void UIMyInfoScreen::SetVidstar(VidstarController* vidstar) {
    UNBUILT;
}
void UIMyInfoScreen::VidstarClicked(VidstarController* vidstar, UIMyInfoMenuVidstarItem* item) {
    UNBUILT;
}
void UIMyInfoScreen::SelectScreen(int index) {
    UNBUILT;
}
void UIMyInfoScreen::RBClick() {
    UNBUILT;
}
void UIMyInfoScreen::LBClick() {
    UNBUILT;
}
void UIMyInfoScreen::OnButtonClose() {
    UNBUILT;
}
void UIMyInfoScreen::OnHUDOption(HUDOptions op) {
    UNBUILT;
}
void UIMyInfoScreen::OnButtonViewChannel() {
    UNBUILT;
}
void UIMyInfoScreen::OnButtonShowContract() {
    UNBUILT;
}
void UIMyInfoScreen::UpdatePadBox() {
    UNBUILT;
}
bool UIMyInfoScreen::IsCurrentVidstar(const VidstarController* vidstar) const {
    return UNBUILT;
}
bool UIMyInfoScreen::IsMainVidstar() const {
    return UNBUILT;
}
void UIMyInfoScreen::ActivateChangecontractLegend(bool on) {
    UNBUILT;
}
std::string UIMyInfoScreen::GetChannelDescription(ChannelType type) const {
    return UNBUILT;
}
platform::Routine UIMyInfoScreen::showSelectedWait(platform::Ref<UIMyInfoMenuVidstar> menu, int id) {
    UNBUILT;
    co_return;
}
