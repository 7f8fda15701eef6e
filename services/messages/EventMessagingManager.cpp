#include "services/messages/EventMessagingManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(EventMessagingManager)

EventMessagingManager* EventMessagingManager::Instance() {
    return UNBUILT;
}
void EventMessagingManager::RemoveAll() {
    UNBUILT;
}
void EventMessagingManager::TriggerEvent(const GameEvent& message) {
    UNBUILT;
}
void EventMessagingManager::TriggerTimedEvent(float delay, std::shared_ptr<const GameEvent> message) {
    UNBUILT;
}
void EventMessagingManager::Awake() {
    UNBUILT;
}
void EventMessagingManager::OnDestroy() {
    UNBUILT;
}
void EventMessagingManager::OnQuit() {
    UNBUILT;
}
platform::Subscription EventMessagingManager::Add(std::type_index kind, Listener listener, bool once) {
    return UNBUILT;
}
void EventMessagingManager::UpdateTimeEvents() {
    UNBUILT;
}
