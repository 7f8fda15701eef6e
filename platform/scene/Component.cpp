/*
 * Gives a component its delayed calls, routines, tweens and subscriptions. The first three live in
 * Tasks, which NeedTasks makes at first use while entering the component in the World's `busy_`
 * list; RunTasks then moves them on and needs `tasks_` to exist. Code run from there may cancel
 * calls, add some or end the component, so the loops check for that after each step.
 */
#include "platform/scene/Component.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

namespace platform {

struct Component::Tasks {
    struct Call {
        double due;
        float every;  // 0: once
        std::function<void()> what;
        std::string name;
    };
    Routines routines;
    Tweens tweens;
    std::vector<std::shared_ptr<Call>> calls;  // a cancelled call has no `what`

    void RunCalls(const Component& owner) {
        const Ref<const Component> alive = &owner;
        // Goes by index because a call may add others and move the vector's storage. The copies of
        // `call` and `what` keep a function whole while it runs, even if it cancels itself.
        for (std::size_t i = 0; i < calls.size(); ++i) {
            const std::shared_ptr<Call> call = calls[i];
            if (!call->what || Time::Now() < call->due) continue;
            const std::function<void()> what = call->what;
            if (call->every > 0)
                call->due = std::max(call->due + call->every, Time::Now());
            else
                call->what = nullptr;
            Guarded(what, [&] { return alive ? alive->Path() : "a delayed call"; });
            // The list has gone with its component, so not even the clean-up below may touch it.
            if (!alive) return;
        }
        std::erase_if(calls, [](const auto& call) { return !call->what; });
    }
};

Component::Component() = default;
Component::~Component() = default;

Component::Tasks& Component::NeedTasks() {
    if (!tasks_) {
        tasks_ = std::make_unique<Tasks>();
        World::Get().busy_.push_back(this);
    }
    return *tasks_;
}

// While inactive, calls and routines rest but tweens go on. A call that falls due meanwhile runs
// in the first pass after waking. `active_` is read twice because a call may switch the component
// off.
void Component::RunTasks() {
    const Ref<Component> alive = this;
    if (active_) tasks_->RunCalls(*this);
    if (alive && active_) tasks_->routines.Update();
    if (alive) tasks_->tweens.Update();
}

void Component::Keep(Subscription subscription, bool whileEnabled) {
    std::vector<Subscription>& heard = whileEnabled ? heardWhileEnabled_ : heardForLife_;
    // When the list is full, first remove the subscriptions to things that are gone.
    if (heard.size() == heard.capacity())
        std::erase_if(heard, [](const Subscription& one) { return one.IsOver(); });
    heard.push_back(std::move(subscription));
}

void Component::SetEnabled(bool enabled) {
    if (enabled_ == enabled) return;
    enabled_ = enabled;
    // Enabling a component of an inactive object leaves it inactive; the wish is kept in
    // `enabled_`.
    if (object_) object_->Activate(*this, enabled && object_->IsActive());
}

std::string Component::Path() const {
    const std::string_view type = ComponentType::NameOf(*this);
    return Join(object_ ? object_->Path() : "?", " (", type.empty() ? "a component" : type, ")");
}

void Component::Destroy() {
    // Only queued here, so the component is still there when this returns.
    World::Get().destroyedComponents_.push_back(this);
}

Routines::Id Component::StartRoutine(Routine routine) {
    if (!active_ && awake_) LogWarning(Path(), ": a routine was started on something inactive; it waits");
    return NeedTasks().routines.Start(std::move(routine));
}
void Component::StopRoutine(Routines::Id id) {
    if (tasks_) tasks_->routines.Stop(id);
}
void Component::StopAllRoutines() {
    if (tasks_) tasks_->routines.StopAll();
}
bool Component::IsRunning(Routines::Id id) const {
    return tasks_ && tasks_->routines.IsRunning(id);
}

void Component::CallLater(float seconds, std::function<void()> call, std::string_view name) {
    CallRepeatedly(seconds, 0, std::move(call), name);
}

// `first` counts from now; with `every` at 0 the call runs once.
void Component::CallRepeatedly(float first, float every, std::function<void()> call, std::string_view name) {
    NeedTasks().calls.push_back(std::make_shared<Tasks::Call>(
        Tasks::Call{Time::Now() + first, every, std::move(call), std::string(name)}));
}

bool Component::IsCallWaiting(std::string_view name) const {
    if (!tasks_) return false;
    return std::any_of(tasks_->calls.begin(), tasks_->calls.end(),
                       [&](const auto& call) { return call->what && (name.empty() || call->name == name); });
}

// An empty name cancels all calls. They are emptied, not erased, since RunCalls may be going
// through the list; it removes them at the end of a pass.
void Component::CancelCalls(std::string_view name) {
    if (!tasks_) return;
    for (const auto& call : tasks_->calls)
        if (name.empty() || call->name == name) call->what = nullptr;
}

Tweens& Component::GetTweens() {
    return NeedTasks().tweens;
}

}  // namespace platform
