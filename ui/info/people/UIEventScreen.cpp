#include "ui/info/people/UIEventScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIEventScreen)

void UIEventScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIEventScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIEventScreen::FillData() {
    UNBUILT;
}
platform::Routine UIEventScreen::fillDataNumerator() {
    UNBUILT;
    co_return;
}
platform::Routine UIEventScreen::openFriendsPopup(std::int64_t idEvent, int posButton) {
    UNBUILT;
    co_return;
}
void UIEventScreen::buttonAddFriendClicked(VidstarController& vidstar) {
    UNBUILT;
}
void UIEventScreen::OnButtonClose() {
    UNBUILT;
}
