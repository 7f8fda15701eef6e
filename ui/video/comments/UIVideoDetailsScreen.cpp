#include "ui/video/comments/UIVideoDetailsScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/comments/Termometer.h"
#include "ui/video/comments/UICommentBox.h"

COMPONENT_FROM(UIVideoDetailsScreen, UIGenericScreen, trending1_termo, trending2_termo, commentsGO)

void UIVideoDetailsScreen::onClickBox(int index) {
    UNBUILT;
}
void UIVideoDetailsScreen::LBClick() {
    UNBUILT;
}
void UIVideoDetailsScreen::RBClick() {
    UNBUILT;
}
void UIVideoDetailsScreen::OnAlt() {
    UNBUILT;
}
void UIVideoDetailsScreen::OnButtonResolveStrike() {
    UNBUILT;
}
void UIVideoDetailsScreen::OnPromote() {
    UNBUILT;
}
void UIVideoDetailsScreen::OnButtonClose() {
    UNBUILT;
}
void UIVideoDetailsScreen::setTemperatura(float value) {
    UNBUILT;
}
void UIVideoDetailsScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoDetailsScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoDetailsScreen::FillData() {
    UNBUILT;
}
void UIVideoDetailsScreen::OnDisable() {
    UNBUILT;
}
