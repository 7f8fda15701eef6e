/*
 * Steps coroutines once per Update. A routine that waits for a child passes the step down to it,
 * and otherwise asks its Wait whether it is over. Stopped or finished entries only get the id 0
 * and are erased later, because routines may start, stop or destroy things in this very list while
 * they run.
 */
#include "platform/core/Routine.h"

#include "platform/core/Log.h"
#include "platform/core/Time.h"

namespace platform {

bool Wait::IsOver() {
    switch (kind_) {
        case Kind::Frame:
            return true;
        case Kind::Seconds:
            return (left_ -= Time::Delta()) <= 0;
        case Kind::RealSeconds:
            return (left_ -= Time::RealDelta()) <= 0;
        case Kind::Until:
            return test_();
    }
    return true;
}

void Routine::promise_type::unhandled_exception() noexcept {
    failed = true;
    Guarded([] { throw; }, [] { return "a routine"; });
}

bool Routine::HasFailed() const {
    return handle_ && handle_.promise().failed;
}

void Routine::Step(bool first) {
    if (IsDone()) return;
    promise_type& me = handle_.promise();
    if (!me.child.IsDone()) {
        me.child.Step();
        // A child that ends in this step lets its parent go on at once, not a frame later.
        if (!me.child.IsDone()) return;
    } else if (!first) {
        try {
            if (!me.wait.IsOver()) return;
        } catch (...) {
            // Kept until the routine resumes, where await_resume throws it, so the routine itself
            // can catch what its test threw.
            me.thrown = std::current_exception();
        }
    }
    handle_.resume();
}

Routines::Id Routines::Start(Routine routine) {
    const Id id = ++last_;
    all_.push_back({id, std::move(routine)});
    StepEntry(all_.size() - 1, true);
    return id;
}

void Routines::Stop(Id id) {
    for (Entry& entry : all_)
        if (entry.id == id) entry.id = 0;
}

void Routines::StopAll() {
    for (Entry& entry : all_) entry.id = 0;
}

bool Routines::IsRunning(Id id) const {
    if (id == 0) return false;
    return std::any_of(all_.begin(), all_.end(), [&](const Entry& entry) { return entry.id == id; });
}

bool Routines::StepEntry(std::size_t index, bool first) {
    bool gone = false;  // set if the routine destroys the owner of this list
    bool* const outer = std::exchange(gone_, &gone);
    ++stepping_;
    Routine current = std::move(all_[index].routine);  // held here, so it is never destroyed while it runs
    current.Step(first);
    // The list is destroyed here, so no member may be touched; an outer step is told the same
    // through its own flag.
    if (gone) {
        if (outer) *outer = true;
        return false;
    }
    --stepping_;
    gone_ = outer;
    if (current.IsDone()) all_[index].id = 0;
    // Found by index again, since the routine may have started others and so moved the entries.
    all_[index].routine = std::move(current);
    return true;
}

void Routines::Update() {
    // The count is taken beforehand, so routines started during this pass wait for the next one.
    for (std::size_t i = 0, count = all_.size(); i < count; ++i)
        if (all_[i].id != 0 && !StepEntry(i, false)) return;
    // An Update called from inside a routine must not erase, or the index of the step around it
    // would point elsewhere.
    if (stepping_ == 0) std::erase_if(all_, [](const Entry& entry) { return entry.id == 0; });
}

}  // namespace platform
