#include "services/messages/EventMessagingManager.h"

#include <algorithm>

#include "data/OfThisGame.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/System.h"
#include "simulation/engine/Engine.h"

using namespace platform;

COMPONENT(EventMessagingManager)

namespace {

Ref<EventMessagingManager> bus;

struct TimedEvent {
    float time;  // the game day after which it is due
    std::shared_ptr<const EventMessagingManager::GameEvent> ev;
};
DAO::OfThisGame<std::vector<TimedEvent>> timedEvents;  // the earliest first; they outlive a bus

}  // namespace

EventMessagingManager* EventMessagingManager::Instance() {
    if (!bus && !System::IsQuitting()) LogError("Event manager not initialized yet");
    return bus.Get();
}

Subscription EventMessagingManager::Add(std::type_index kind, Listener listener, bool once) {
    EventMessagingManager* const manager = Instance();
    if (!manager) return {};
    if (!once) return manager->events_[kind].Subscribe(std::move(listener));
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
    const auto found = bus->events_.find(typeid(message));
    if (found != bus->events_.end()) found->second.Raise(message);
}

void EventMessagingManager::TriggerTimedEvent(float delay, std::shared_ptr<const GameEvent> message) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    const float due = engine->current_day + delay;
    const auto isLater = [](float time, const TimedEvent& other) { return time < other.time; };
    timedEvents->insert(std::upper_bound(timedEvents->begin(), timedEvents->end(), due, isLater),
                        {due, std::move(message)});
}

void EventMessagingManager::UpdateTimeEvents() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || timedEvents->empty() || timedEvents->front().time >= engine->current_day) return;
    const TimedEvent due = std::move(timedEvents->front());
    timedEvents->erase(timedEvents->begin());
    TriggerEvent(*due.ev);
}

void EventMessagingManager::Awake() {
    if (bus) return;  // another one is in use: this one stays silent
    bus = this;
    CallRepeatedly(1, 1, [this] { UpdateTimeEvents(); });
}

void EventMessagingManager::OnDestroy() {
    if (bus == this) bus = nullptr;
}

void EventMessagingManager::OnQuit() {
    if (bus == this) RemoveAll();
}
