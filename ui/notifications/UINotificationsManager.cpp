#include "ui/notifications/UINotificationsManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/notifications/UINotification.h"

COMPONENT(UINotificationsManager, notification)

void UINotificationsManager::EnqueueNotification(UINotification::Data data, VidstarController* vidstar) {
    UNBUILT;
}
void UINotificationsManager::EnqueueAndReplaceNotification(UINotification::Data data,
                                                           VidstarController* vidstar) {
    UNBUILT;
}
void UINotificationsManager::DeleteNotificationByType(UINotification::EType type) {
    UNBUILT;
}
void UINotificationsManager::ShowNextNotification() {
    UNBUILT;
}
bool UINotificationsManager::IsQueued(UINotification::EType type) const {
    return UNBUILT;
}
void UINotificationsManager::Init() {
    UNBUILT;
}
void UINotificationsManager::Awake() {
    UNBUILT;
}
void UINotificationsManager::OnEnable() {
    UNBUILT;
}
void UINotificationsManager::OnDisable() {
    UNBUILT;
}
void UINotificationsManager::Update() {
    UNBUILT;
}
bool UINotificationsManager::IsWelcome(const UINotification::Data& data) const {
    return UNBUILT;
}
