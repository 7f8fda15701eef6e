#include "ui/info/people/UIFriendsScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIFriendsScreen)

void UIFriendsScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIFriendsScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIFriendsScreen::FillData() {
    UNBUILT;
}
void UIFriendsScreen::ChanneltFilterChanged(int index) {
    UNBUILT;
}
void UIFriendsScreen::OnButtonClose() {
    UNBUILT;
}
platform::Routine UIFriendsScreen::cOptimize() {
    UNBUILT;
    co_return;
}
