#include "ui/channel/UIChannelScreenSectionNetwork.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIChannelScreenSectionNetwork, UIChannelScreenSection)

void UIChannelScreenSectionNetwork::FillData(DAO::Channel& channel, bool findInfraction) {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::FillPanel(bool list_panel) {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::FillListPanel() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::FillNetworkPanel() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::networkJoined() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::ButtonBackToList() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::ButtonAbandonarNetwork() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::OnEnable() {
    UNBUILT;
}
void UIChannelScreenSectionNetwork::OnDisable() {
    UNBUILT;
}
