#include "ui/channel/UIChannelScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/channel/UIChannelScreenSection.h"

COMPONENT_FROM(UIChannelScreen, UIGenericScreen, channelType, tabs)

int UIChannelScreen::current_section;
int UIChannelScreen::current_tab;

void UIChannelScreen::LBClick() {
    UNBUILT;
}
void UIChannelScreen::RBClick() {
    UNBUILT;
}
void UIChannelScreen::LateRBCLick() {
    UNBUILT;
}
void UIChannelScreen::OnButtonTabClicked(int tab) {
    UNBUILT;
}
void UIChannelScreen::OnButtonSectionClicked(int channel) {
    UNBUILT;
}
void UIChannelScreen::OnHUDOption(HUDOptions option) {
    UNBUILT;
}
void UIChannelScreen::OnButtonClose() {
    UNBUILT;
}
void UIChannelScreen::ChannelNameChangedEnd() {
    UNBUILT;
}
void UIChannelScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIChannelScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIChannelScreen::FillData() {
    UNBUILT;
}
void UIChannelScreen::OnEnable() {
    UNBUILT;
}
void UIChannelScreen::OnDisable() {
    UNBUILT;
}
