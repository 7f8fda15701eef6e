#include "ui/video/results/UICompleteEventScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/results/UICompleteEventFriendBox.h"

COMPONENT_FROM(UICompleteEventScreen, UIGenericScreen, friendBoxes)

void UICompleteEventScreen::Reset() {
    UNBUILT;
}
UICompleteEventComment* UICompleteEventScreen::GetBoxItem() {
    return UNBUILT;
}
void UICompleteEventScreen::UpdateFriendBox() {
    UNBUILT;
}
void UICompleteEventScreen::OnButtonNextComment() {
    UNBUILT;
}
void UICompleteEventScreen::OnButtonPrevComment() {
    UNBUILT;
}
void UICompleteEventScreen::ButtonFriendNext() {
    UNBUILT;
}
void UICompleteEventScreen::ButtonFriendPrev() {
    UNBUILT;
}
void UICompleteEventScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICompleteEventScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICompleteEventScreen::FillData() {
    UNBUILT;
}
void UICompleteEventScreen::Start() {
    UNBUILT;
}
