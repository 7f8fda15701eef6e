#include "ui/channel/UIBoxNetwork.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxNetwork)

void UIBoxNetwork::Fill(const DAO::Network& net, DAO::Channel& channel, DAO::Network_user* netuser,
                        OnNetworkJoined callback, Hint panelListJoinButton, Hint panelListViewNetworkButton) {
    UNBUILT;
}
void UIBoxNetwork::OnEntrando() {
    UNBUILT;
}
void UIBoxNetwork::OnSaliendo() {
    UNBUILT;
}
void UIBoxNetwork::OnJoinButton() {
    UNBUILT;
}
