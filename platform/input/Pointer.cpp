#include "platform/input/Pointer.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/PointerAction.h"
#include "platform/scene/SceneObject.h"

namespace platform::Pointer {
namespace {

struct Press {  // of one mouse button
    Ref<SceneObject> target;
    vec2 position{0};
    bool isDown = false, mayDrag = false;
    int clicks = 0;
    double time = -1;
    Ref<SceneObject> dragged;
};

struct Finder {
    int order;
    Find find;
};

std::vector<Finder> finders;
std::array<Press, 3> presses;
std::vector<Ref<SceneObject>> hovered;  // the thing under the pointer and its parents
Hit current;
vec2 position{-1, -1};
bool isThere = false;  // false after a finger was lifted, which then points at nothing
bool wasInterfacePressed = false, wasClickUsed = false;
double ignoresUntil = 0;  // a press at the place of the last one

Hit Uppermost(vec2 at) {
    const std::vector<Hit> hits = HitsAt(at);
    return hits.empty() ? Hit() : hits.front();
}

PointerEvent MakeEvent(const PointerAction& action) {
    PointerEvent event;
    event.position = action.position;
    event.movement = position == vec2(-1) ? vec2(0) : action.position - position;
    event.scroll = action.scroll;
    event.button = action.button;
    event.finger = action.finger;
    event.worldPoint = current.worldPoint;
    event.target = current.object;
    const Press& press = presses[std::size_t(action.button)];
    event.clicks = std::max(press.clicks, 1);
    event.dragged = press.dragged;
    return event;
}

void SendTo(SceneObject& object, Callback callback, PointerEvent& event) {
    // The list is read by index, because a callback may add components.
    for (std::size_t i = 0; i < object.GetComponents().size(); ++i) {
        Component& component = *object.GetComponents()[i];
        if (component.IsActive())
            Guarded([&] { (component.*callback)(event); }, [&] { return component.Path(); });
    }
}

void Hover(const PointerAction& action) {
    std::vector<Ref<SceneObject>> now;
    for (SceneObject* at = current.object.Get(); at; at = at->GetParent()) now.push_back(at);
    if (now == hovered) return;
    const std::vector<Ref<SceneObject>> before = std::exchange(hovered, now);
    PointerEvent event = MakeEvent(action);
    for (const auto& object : before)
        if (object && std::ranges::find(now, object) == now.end())
            SendTo(*object, &Component::OnPointerExit, event);
    for (const auto& object : now)
        if (object && std::ranges::find(before, object) == before.end())
            SendTo(*object, &Component::OnPointerEnter, event);
}

SceneObject* CommonParent(SceneObject* a, SceneObject* b) {
    for (; a; a = a->GetParent())
        for (SceneObject* at = b; at; at = at->GetParent())
            if (at == a) return a;
    return nullptr;
}

void Drag(Press& press, const PointerAction& action) {
    PointerEvent event = MakeEvent(action);
    if (press.mayDrag && glm::distance(action.position, press.position) >= dragDistance) {
        press.mayDrag = false;
        PointerEvent begin = event;
        begin.position = press.position;
        if (press.target) press.dragged = Send(*press.target, &Component::OnBeginDrag, begin);
        event.dragged = press.dragged;
    }
    if (press.dragged) SendTo(*press.dragged, &Component::OnDrag, event);
}

bool IsSecondClick(vec2 at) {
    return Time::RealNow() < ignoresUntil && glm::distance(presses.front().position, at) < dragDistance;
}

void Down(Press& press, const PointerAction& action) {
    if (IsSecondClick(action.position)) {
        press.target = nullptr;
        wasInterfacePressed = true;
        return;
    }
    ignoresUntil = 0;  // this press begins new clicks, and the one after it counts again
    const bool again = press.target && press.target == current.object &&
                       Time::RealNow() - press.time < doubleClick &&
                       glm::distance(press.position, action.position) < dragDistance;
    press.clicks = again ? press.clicks + 1 : 1;
    press.target = current.object;
    press.position = action.position;
    press.time = Time::RealNow();
    press.isDown = press.mayDrag = true;
    wasClickUsed = false;
    wasInterfacePressed |= IsOverInterface();
    press.dragged = nullptr;
    PointerEvent event = MakeEvent(action);
    if (press.target) Send(*press.target, &Component::OnPointerDown, event);
}

void Up(Press& press, const PointerAction& action, bool cancelled) {
    if (!std::exchange(press.isDown, false)) return;
    const Ref<SceneObject> target = press.target, dragged = press.dragged;
    const auto send = [&](SceneObject* to, Callback callback) {
        PointerEvent event = MakeEvent(action);
        return to && Send(*to, callback, event);
    };
    send(target.Get(), &Component::OnPointerUp);
    if (!cancelled && !dragged)
        wasClickUsed = send(CommonParent(target.Get(), current.object.Get()), &Component::OnPointerClick);
    if (dragged) {
        if (!cancelled) send(current.object.Get(), &Component::OnDrop);
        PointerEvent event = MakeEvent(action);
        if (dragged) SendTo(*dragged, &Component::OnEndDrag, event);
    }
    press.dragged = nullptr;
}

void Handle(const PointerAction& action) {
    using Kind = PointerAction::Kind;
    Press& press = presses[std::size_t(action.button)];
    if (action.kind != Kind::Up && action.kind != Kind::Cancel) isThere = true;
    current = isThere ? Uppermost(action.position) : Hit();
    Hover(action);
    switch (action.kind) {
        case Kind::Move:
            for (int button = 0; button < 3; ++button) {
                PointerAction move = action;
                move.button = PointerEvent::Button(button);
                if (presses[button].isDown) Drag(presses[button], move);
            }
            break;
        case Kind::Down:
            Down(press, action);
            break;
        case Kind::Up:
            Up(press, action, false);
            break;
        case Kind::Cancel:
            Up(press, action, true);
            break;
        case Kind::Scroll: {
            PointerEvent event = MakeEvent(action);
            if (current.object) Send(*current.object, &Component::OnScroll, event);
        }
    }
    position = action.position;
    if (action.finger >= 0 && !press.isDown) isThere = false;
}

}  // namespace

void AddFinder(int order, Find find) {
    const auto at = std::ranges::upper_bound(finders, order, {}, &Finder::order);
    finders.insert(at, {order, std::move(find)});
}

std::vector<Hit> HitsAt(vec2 at) {
    std::vector<Hit> hits;
    for (const Finder& finder : finders)
        Guarded([&] { finder.find(at, hits); }, [] { return "looking for what lies under the pointer"; });
    return hits;
}

Hit Current() {
    return current;
}
bool IsOverInterface() {
    return current.object && current.isInterface;
}

bool WasInterfacePressed() {
    return wasInterfacePressed;
}

bool WasClickUsed() {
    return wasClickUsed;
}

SceneObject* Dragged() {
    for (const Press& press : presses)
        if (press.dragged) return press.dragged.Get();
    return nullptr;
}

SceneObject* Send(SceneObject& target, Callback callback, PointerEvent& event) {
    event.used = false;
    for (Ref<SceneObject> at = target; at; at = at->GetParent()) {
        SendTo(*at, callback, event);
        if (event.used) return at.Get();
    }
    return nullptr;
}

void Click(SceneObject& target) {
    PointerEvent event;
    event.target = target;
    Send(target, &Component::OnPointerClick, event);
}

void EndClicks(double within) {
    const double now = Time::RealNow();
    if (now - presses.front().time < within) ignoresUntil = std::max(ignoresUntil, now + within);
}
bool IgnoresPress() {
    return IsSecondClick(position);
}

void Update() {
    wasInterfacePressed = false;
    const std::vector<PointerAction>& actions = Input::PointerActions();
    for (std::size_t i = 0; i < actions.size(); ++i) {
        const bool movesOn = actions[i].kind == PointerAction::Kind::Move && i + 1 < actions.size() &&
                             actions[i + 1].kind == PointerAction::Kind::Move;
        if (!movesOn) Handle(actions[i]);
    }
    if (actions.empty() && isThere) {  // look again, because things may move under a resting pointer
        current = Uppermost(position);
        Hover({PointerAction::Kind::Move, PointerEvent::Button::Left, -1, vec2(0), position});
    }
}

void Reset() {
    presses = {};
    ignoresUntil = 0;
    hovered.clear();
    current = {};
    position = {-1, -1};
    isThere = false;
}

}  // namespace platform::Pointer
