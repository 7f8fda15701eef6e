// Event<Args...>: others subscribe, and are called when it is raised.
//     Event<int> levelUp;
//     Subscription heard = levelUp.Subscribe([](int level) { ... });   // ends with `heard`
//     levelUp.Raise(5);
#pragma once
#include <functional>
#include <memory>
#include <utility>
#include <vector>

#include "platform/core/Log.h"

namespace platform {

// Ends its subscription when it is destroyed. A component says Listen and needs none; others keep it as a
// member.
class [[nodiscard]] Subscription {
public:
    Subscription() = default;
    explicit Subscription(std::shared_ptr<bool> wanted) : wanted_(std::move(wanted)) {}
    Subscription(Subscription&& other) noexcept = default;
    Subscription& operator=(Subscription&& other) noexcept {
        std::swap(wanted_, other.wanted_);
        return *this;
    }
    ~Subscription() { End(); }
    void End() {
        if (wanted_) *wanted_ = false;
        wanted_.reset();
    }
    explicit operator bool() const { return wanted_ != nullptr; }
    bool IsOver() const { return wanted_.use_count() < 2; }  // ended, or the event is gone

private:
    std::shared_ptr<bool> wanted_;
};

template <class... Args>
class Event {
public:
    using Listener = std::function<void(Args...)>;

    Subscription Subscribe(Listener listener) {
        if (list_->raising == 0) list_->DropEnded();  // some events are hardly ever raised
        auto wanted = std::make_shared<bool>(true);
        list_->entries.push_back(std::make_shared<Entry>(Entry{wanted, std::move(listener)}));
        return Subscription(std::move(wanted));
    }

    // Who subscribes meanwhile is called from the next time on. Listeners may destroy the event.
    void Raise(Args... args) const {
        const std::shared_ptr<List> list = list_;
        ++list->raising;
        for (std::size_t i = 0, count = list->entries.size(); i < count; ++i) {
            const std::shared_ptr<Entry> entry = list->entries[i];
            if (*entry->wanted) Guarded([&] { entry->call(args...); }, [] { return "a listener"; });
        }
        if (--list->raising == 0) list->DropEnded();
    }

    bool HasListeners() const {
        for (const auto& entry : list_->entries)
            if (*entry->wanted) return true;
        return false;
    }

private:
    struct Entry {
        std::shared_ptr<bool> wanted;
        Listener call;
    };
    struct List {
        std::vector<std::shared_ptr<Entry>> entries;
        int raising = 0;  // a listener may raise the event again
        void DropEnded() {
            std::erase_if(entries, [](const auto& entry) { return !*entry->wanted; });
        }
    };
    std::shared_ptr<List> list_ = std::make_shared<List>();
};

}  // namespace platform
