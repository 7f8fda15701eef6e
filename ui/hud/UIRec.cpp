#include "ui/hud/UIRec.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIRec, alert_strikes, subscribers, views)

void UIRec::SetSpeed(int index) {
    UNBUILT;
}
bool UIRec::UserCanChangeSpeed() const {
    return UNBUILT;
}
void UIRec::ToggleSpeed() {
    UNBUILT;
}
void UIRec::SpeedPauseToggle() {
    UNBUILT;
}
void UIRec::ChangeSpeed(int index) {
    UNBUILT;
}
void UIRec::SetPauseSpeed() {
    UNBUILT;
}
void UIRec::SetPlaySpeed() {
    UNBUILT;
}
void UIRec::SetFastSpeed() {
    UNBUILT;
}
void UIRec::NormalSpeed() {
    UNBUILT;
}
void UIRec::TogglePause() {
    UNBUILT;
}
void UIRec::ShowPause() {
    UNBUILT;
}
void UIRec::HidePause() {
    UNBUILT;
}
void UIRec::OnGameSpeedFactorChange(const EventSpeedFactorChange& message) {
    UNBUILT;
}
void UIRec::onViewChange(const EventChannelViewsChange& message) {
    UNBUILT;
}
void UIRec::onSubsChange(const EventChannelSubsChange& message) {
    UNBUILT;
}
void UIRec::Start() {
    UNBUILT;
}
void UIRec::OnEnable() {
    UNBUILT;
}
void UIRec::OnDisable() {
    UNBUILT;
}
void UIRec::Update() {
    UNBUILT;
}
