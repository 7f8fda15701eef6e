#include "ui/info/people/UIEventBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIEventBox)

platform::Routine UIEventBox::FillData(DAO::Event& event) {
    UNBUILT;
    co_return;
}
void UIEventBox::buttonPay() {
    UNBUILT;
}
void UIEventBox::buttonFriendClicked(int numButton) {
    UNBUILT;
}
void UIEventBox::buttonAddFriendClicked(VidstarController& vidstar) {
    UNBUILT;
}
