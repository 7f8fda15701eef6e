#include "ui/hud/UIInfoLevelUp.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInfoLevelUp)

void UIInfoLevelUp::OpenNotification() {
    UNBUILT;
}
void UIInfoLevelUp::CloseNotification() {
    UNBUILT;
}
void UIInfoLevelUp::NotificationClicked() {
    UNBUILT;
}
void UIInfoLevelUp::Start() {
    UNBUILT;
}
