#include "ui/video/results/UICompleteEventFriendBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICompleteEventFriendBox)

void UICompleteEventFriendBox::Fill(std::int64_t vidstar_id) {
    UNBUILT;
}
void UICompleteEventFriendBox::ButtonClick() {
    UNBUILT;
}
