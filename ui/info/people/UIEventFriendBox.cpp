#include "ui/info/people/UIEventFriendBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIEventFriendBox)

platform::Routine UIEventFriendBox::Fill(std::int64_t vidstarId) {
    UNBUILT;
    co_return;
}
void UIEventFriendBox::OnclickButtonAdd() {
    UNBUILT;
}
