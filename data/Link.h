// A pointer that may be none. Following it when it is none throws instead of crashing, so a row
// that isn't there stops one action and not the game.
#pragma once

namespace DAO {

[[noreturn]] void ThrowMissing(const char* table);

template <class T>
class Link {
public:
    constexpr Link(T* to = nullptr) : to_(to) {}
    operator T*() const { return to_; }
    T& operator*() const {
        if (!to_) ThrowMissing(T::tableName);
        return *to_;
    }
    T* operator->() const { return &**this; }

private:
    T* to_;
};

}  // namespace DAO
