#include "ui/info/people/UIFriendElement.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIFriendElement)

void UIFriendElement::Fill(std::int64_t vidstarId, int pos) {
    UNBUILT;
}
void UIFriendElement::OnButtonChatPressed() {
    UNBUILT;
}
