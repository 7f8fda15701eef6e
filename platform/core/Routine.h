// Routines: functions that wait and go on later.
//     Routine Blink(Ref<Lamp> lamp) {
//         for (int i = 0; i < 3; ++i) {
//             lamp->Toggle();
//             co_await Seconds(0.2f);
//         }
//     }
// A component starts them with StartRoutine(Blink(lamp)); they end with it. Pass values and Refs,
// never references, and never start a lambda that captures: both are gone when it goes on.
#pragma once
#include <coroutine>
#include <cstddef>
#include <exception>
#include <functional>
#include <string>
#include <utility>
#include <vector>

namespace platform {

class Wait {  // what a routine is waiting for
public:
    enum class Kind { Frame, Seconds, RealSeconds, Until };
    Wait() = default;
    Wait(Kind kind, double left) : kind_(kind), left_(left) {}
    explicit Wait(std::function<bool()> test) : kind_(Kind::Until), test_(std::move(test)) {}
    bool IsOver();  // asked once a frame

private:
    Kind kind_ = Kind::Frame;
    double left_ = 0;
    std::function<bool()> test_;
};
inline Wait NextFrame() {
    return {};
}
inline Wait Seconds(double seconds) {
    return {Wait::Kind::Seconds, seconds};
}
inline Wait RealSeconds(double seconds) {
    return {Wait::Kind::RealSeconds, seconds};
}
inline Wait Until(std::function<bool()> test) {
    return Wait(std::move(test));
}

class [[nodiscard]] Routine {
public:
    struct promise_type;
    using Handle = std::coroutine_handle<promise_type>;

    Routine() = default;
    Routine(Routine&& other) noexcept : handle_(std::exchange(other.handle_, {})) {}
    Routine& operator=(Routine&& other) noexcept {
        std::swap(handle_, other.handle_);
        return *this;
    }
    ~Routine() {
        if (handle_) handle_.destroy();
    }

    bool IsDone() const { return !handle_ || handle_.done(); }
    bool HasFailed() const;         // it threw; the error is logged already
    void Step(bool first = false);  // goes on if what it waits for has come

private:
    explicit Routine(Handle handle) : handle_(handle) {}
    Handle handle_;
};

struct Routine::promise_type {
    Wait wait;
    Routine child;  // the routine this one waits for
    bool failed = false;
    std::exception_ptr thrown;  // by the test of Until()

    struct AwaitWait {
        promise_type* self;
        bool await_ready() const noexcept { return false; }
        void await_suspend(Handle) const noexcept {}
        void await_resume() const {
            if (self->thrown) std::rethrow_exception(std::exchange(self->thrown, nullptr));
        }
    };
    struct AwaitChild {  // co_await gives false if the child failed
        promise_type* self;
        bool await_ready() const { return self->child.IsDone(); }
        void await_suspend(Handle) const noexcept {}
        bool await_resume() const { return !std::exchange(self->child, Routine()).HasFailed(); }
    };
    AwaitWait await_transform(Wait next) {
        wait = std::move(next);
        return {this};
    }
    AwaitChild await_transform(Routine next) {
        child = std::move(next);
        child.Step(true);  // begins at once, as a call would
        return {this};
    }
    Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() const noexcept { return {}; }
    std::suspend_always final_suspend() const noexcept { return {}; }
    void return_void() const noexcept {}
    void unhandled_exception() noexcept;
};

// The running routines of one owner; they are destroyed with it.
class Routines {
public:
    using Id = std::size_t;  // never 0
    Routines() = default;
    Routines(const Routines&) = delete;
    Routines& operator=(const Routines&) = delete;
    ~Routines() {
        if (gone_) *gone_ = true;
    }

    Id Start(Routine routine);  // runs at once up to its first wait
    void Stop(Id id);
    void StopAll();
    bool IsRunning(Id id) const;
    bool AreIdle() const { return all_.empty(); }
    void Update();

private:
    struct Entry {
        Id id;
        Routine routine;
    };
    bool StepEntry(std::size_t index, bool first);  // false if the owner is gone

    std::vector<Entry> all_;
    Id last_ = 0;
    int stepping_ = 0;
    bool* gone_ = nullptr;
};

}  // namespace platform
