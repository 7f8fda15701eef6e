#include "ui/notifications/UINotification.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UINotification, boxTemplate, content, alert_icons)

bool UINotification::IsNotificationActive(EType type) const {
    return UNBUILT;
}
bool UINotification::IsNotificationActive(EType type, std::int64_t vidstar) const {
    return UNBUILT;
}
bool UINotification::IsNotificationActive(EType type, std::string_view text) const {
    return UNBUILT;
}
void UINotification::DisableAllActive(EType type) {
    UNBUILT;
}
void UINotification::HideAll() {
    UNBUILT;
}
void UINotification::Show(const Data& data) {
    UNBUILT;
}
void UINotification::Hide() {
    UNBUILT;
}
void UINotification::AnimGoDisabled() {
    UNBUILT;
}
bool UINotification::is_avaible_slot() const {
    return UNBUILT;
}
void UINotification::removeNotification(UINotificationBox& box) {
    UNBUILT;
}
