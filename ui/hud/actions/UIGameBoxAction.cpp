#include "ui/hud/actions/UIGameBoxAction.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameBoxAction)

void UIGameBoxAction::AssignOrder() {
    UNBUILT;
}
void UIGameBoxAction::SetWantedY(float value, int position) {
    UNBUILT;
}
void UIGameBoxAction::Disable() {
    UNBUILT;
}
void UIGameBoxAction::activeFX(bool active) {
    UNBUILT;
}
void UIGameBoxAction::OnButtonCancelOrderClicked() {
    UNBUILT;
}
void UIGameBoxAction::OnButtonPauseClicked() {
    UNBUILT;
}
void UIGameBoxAction::OnButtonResumClicked() {
    UNBUILT;
}
void UIGameBoxAction::OnEnable() {
    UNBUILT;
}
void UIGameBoxAction::OnDisable() {
    UNBUILT;
}
void UIGameBoxAction::Update() {
    UNBUILT;
}
