#include "ui/hud/UIGameBoxMobile.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameBoxMobile)

void UIGameBoxMobile::OpenAgendaButton() {
    UNBUILT;
}
void UIGameBoxMobile::OpenNewsButton() {
    UNBUILT;
}
void UIGameBoxMobile::OpenSelfieButton() {
    UNBUILT;
}
void UIGameBoxMobile::OpenFriendsButton() {
    UNBUILT;
}
void UIGameBoxMobile::OpenNetworkButton() {
    UNBUILT;
}
void UIGameBoxMobile::StartInGame() {
    UNBUILT;
}
void UIGameBoxMobile::SetMobileFrame() {
    UNBUILT;
}
void UIGameBoxMobile::Awake() {
    UNBUILT;
}
void UIGameBoxMobile::OnEnable() {
    UNBUILT;
}
void UIGameBoxMobile::Update() {
    UNBUILT;
}
