// Ref<T>: a pointer that reads as none once its object is destroyed. Using a Ref that is none
// throws, so a forgotten check ends one callback with a message and never the game.
#pragma once
#include <stdexcept>
#include <type_traits>
#include <utility>

namespace platform {

class Object {  // whatever a Ref can point at
public:
    Object() = default;
    Object(const Object&) = delete;
    Object& operator=(const Object&) = delete;
    virtual ~Object() {
        if (!life_) return;
        life_->alive = false;
        if (life_->refs == 0) delete life_;
    }

private:
    template <class>
    friend class Ref;
    struct Life {
        bool alive = true;
        int refs = 0;
    };
    mutable Life* life_ = nullptr;  // made with the first Ref
};

struct NoneError : std::runtime_error {
    NoneError() : std::runtime_error("something that is needed here is missing or was destroyed") {}
};

template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : object_(object) {
        if (!object) return;
        const Object* base = object;
        if (!base->life_) base->life_ = new Object::Life;
        life_ = base->life_;
        ++life_->refs;
    }
    Ref(T& object) : Ref(&object) {}
    Ref(const Ref& other) : object_(other.object_), life_(other.life_) {
        if (life_) ++life_->refs;
    }
    Ref(Ref&& other) noexcept
        : object_(std::exchange(other.object_, nullptr)), life_(std::exchange(other.life_, nullptr)) {}
    template <class Derived>
        requires(std::is_convertible_v<Derived*, T*> && !std::is_same_v<Derived, T>)
    Ref(const Ref<Derived>& other) : Ref(other.Get()) {}
    Ref& operator=(Ref other) noexcept {
        std::swap(object_, other.object_);
        std::swap(life_, other.life_);
        return *this;
    }
    ~Ref() {
        if (life_ && --life_->refs == 0 && !life_->alive) delete life_;
    }

    T* Get() const { return life_ && life_->alive ? object_ : nullptr; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (T* object = Get()) return *object;
        throw NoneError();
    }
    friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Get() == b; }
    friend bool operator==(const Ref& a, std::nullptr_t) { return !a; }

private:
    T* object_ = nullptr;
    Object::Life* life_ = nullptr;
};

}  // namespace platform
