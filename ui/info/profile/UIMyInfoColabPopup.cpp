#include "ui/info/profile/UIMyInfoColabPopup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoColabPopup)

void UIMyInfoColabPopup::Init(UIMyInfoScreen& parent) {
    UNBUILT;
}
void UIMyInfoColabPopup::Show(VidstarController& vidstar) {
    UNBUILT;
}
void UIMyInfoColabPopup::Close() {
    UNBUILT;
}
void UIMyInfoColabPopup::RefreshVidstarInfo() {
    UNBUILT;
}
void UIMyInfoColabPopup::RefreshbuttonStates() {
    UNBUILT;
}
void UIMyInfoColabPopup::OnDurationSliderChanged(float value) {
    UNBUILT;
}
void UIMyInfoColabPopup::OnButtonNuevoRenovar() {
    UNBUILT;
}
void UIMyInfoColabPopup::OnButtonVacaciones() {
    UNBUILT;
}
void UIMyInfoColabPopup::OnButtonDespedir() {
    UNBUILT;
}
