/*
 * Keeps one component as the bus and hands each message to the listeners kept for its class. Awake
 * takes the place if it is free and OnDestroy frees it; in between, Add and TriggerEvent share one
 * map.
 */
#include "services/messages/EventMessagingManager.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/System.h"

using namespace platform;

COMPONENT(EventMessagingManager)

namespace {

Ref<EventMessagingManager> bus;

}  // namespace

EventMessagingManager* EventMessagingManager::Instance() {
    if (!bus && !System::IsQuitting()) LogError("Event manager not initialized yet");
    return bus.Get();
}

Subscription EventMessagingManager::Add(std::type_index kind, Listener listener, bool once) {
    EventMessagingManager* const manager = Instance();
    if (!manager) return {};
    if (!once) return manager->events_[kind].Subscribe(std::move(listener));
    // The flag is shared, so copies of the listener agree on it. It is set before the call: a
    // listener that sends the same message again is not called twice.
    const auto isDone = std::make_shared<bool>(false);
    return manager->events_[kind].Subscribe(
        [listener = std::move(listener), isDone](const GameEvent& message) {
            if (!std::exchange(*isDone, true)) listener(message);
        });
}

void EventMessagingManager::RemoveAll() {
    if (bus) bus->events_.clear();
}

void EventMessagingManager::TriggerEvent(const GameEvent& message) {
    if (!bus) {
        LogWarning("Event Manager has not been instanciated");
        return;
    }
    // GameEvent is polymorphic, so this is the class of the object itself, not of the reference.
    const auto found = bus->events_.find(typeid(message));
    if (found != bus->events_.end()) found->second.Raise(message);
}

void EventMessagingManager::Awake() {
    if (bus) return;  // another one is in use: this one stays silent
    bus = this;
}

void EventMessagingManager::OnDestroy() {
    if (bus == this) bus = nullptr;
}

void EventMessagingManager::OnQuit() {
    if (bus == this) RemoveAll();
}
