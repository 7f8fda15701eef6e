// The message bus: parts of the game that must not know each other send messages through it.
//     EventMessagingManager::TriggerEvent(EventMoneyChange{-240});
//     heard_ = EventMessagingManager::AddListener<EventMoneyChange>([this](const EventMoneyChange& e) { ...
//     });
// A listener hears messages of exactly its class, until its Subscription ends. Messages: Messages.h.
#pragma once
#include <functional>
#include <map>
#include <typeindex>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

class EventMessagingManager : public platform::Component {
public:
    struct GameEvent {  // the base of every message
        virtual ~GameEvent() = default;
    };
    using Listener = std::function<void(const GameEvent&)>;

    static EventMessagingManager* Instance();  // none, with an error, while there is no bus

    template <class T>
    static platform::Subscription AddListener(std::function<void(const T&)> listener) {
        return Add(typeid(T), [listener = std::move(listener)](const GameEvent& e) {
            listener(static_cast<const T&>(e));
        });
    }
    template <class T>  // hears one message, then no more
    static platform::Subscription AddListenerOnce(std::function<void(const T&)> listener) {
        return Add(
            typeid(T),
            [listener = std::move(listener)](const GameEvent& e) { listener(static_cast<const T&>(e)); },
            true);
    }
    static void RemoveListener(platform::Subscription& listener) { listener.End(); }
    static void RemoveAll();

    static void TriggerEvent(const GameEvent& message);

    void Awake() override;
    void OnDestroy() override;
    void OnQuit() override;

private:
    static platform::Subscription Add(std::type_index kind, Listener listener, bool once = false);
    std::map<std::type_index, platform::Event<const GameEvent&>> events_;
};

// What a component hears of the bus:  Listen(Message<EventMoneyChange>(), [this](const auto& change) { ...
// });
template <class T>
struct Message {
    platform::Subscription Subscribe(std::function<void(const T&)> listener) const {
        return EventMessagingManager::AddListener<T>(std::move(listener));
    }
};
