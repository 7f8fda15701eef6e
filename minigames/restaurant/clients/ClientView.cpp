#include "minigames/restaurant/clients/ClientView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ClientView, m_animatorController)

void ClientView::Init(const std::string&, Node, Callback, Callback) {
    UNBUILT;
}
void ClientView::Init3D() {
    UNBUILT;
}
void ClientView::InitUI() {
    UNBUILT;
}
void ClientView::SetWalking() {
    UNBUILT;
}
void ClientView::SetIdle() {
    UNBUILT;
}
void ClientView::SetIdleAngry() {
    UNBUILT;
}
void ClientView::SetDestination(Node, Callback) {
    UNBUILT;
}
void ClientView::SetReaction(int, Callback) {
    UNBUILT;
}
void ClientView::EnableUI(int) {
    UNBUILT;
}
void ClientView::DisableUI() {
    UNBUILT;
}
void ClientView::SetOrderData(const OrderData&) {
    UNBUILT;
}
void ClientView::CustomUpdate(float) {
    UNBUILT;
}
