#include "platform/ui/Focus.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/VirtualList.h"

namespace platform::Focus {
namespace {

struct Entered {
    Ref<Widget> panel;
    Ref<Control> before;  // what had the focus when the panel was entered
};

struct Ring {  // moves from one control to the next
    Rect from, to;
    float fromRadius = 0, toRadius = 0, time = 1;
};

Ref<Control> current;
Ref<ScrollView> lostIn;  // the list whose focused row was removed; the next step begins there
Ref<Control> hidden;     // the focused control that was hidden, as a paid price; the next step begins there
std::vector<Entered> panels;
Ring ring;
bool isRingShown = false, isAutomatic = true, isPadInUse = false, wasTyping = false;
float repeatIn = 0;
std::optional<Direction> heldStick;

bool IsIn(const Widget& widget, const Widget* panel) {
    if (!panel) return true;
    for (const SceneObject* at = &widget.GetObject(); at; at = at->GetParent())
        if (at == &panel->GetObject()) return true;
    return false;
}

ScrollView* ListAround(const Control* control) {
    return control ? control->GetObject().FindComponentAbove<ScrollView>() : nullptr;
}

// The list of the control where the next step begins.
ScrollView* ListInUse() {
    return ListAround(current ? current.Get() : hidden.Get());
}

Widget* Panel() {
    while (!panels.empty() && !(panels.back().panel && panels.back().panel->IsActive())) {
        Control* before = panels.back().before.Get();
        panels.pop_back();
        if (!current) current = before;
    }
    return panels.empty() ? nullptr : panels.back().panel.Get();
}

// Says if the pointer can reach the middle of the widget. Parts of the widget itself aren't in the way.
bool IsOnTop(const Widget& widget) {
    for (const Widget* there : Interface::WidgetsAt(widget.GetScreenRect().Centre())) {
        if (there == &widget) return true;
        if (!IsIn(*there, &widget)) return false;
    }
    return false;
}

// Says if the player can see the control and reach it with the pointer. Controls in the list in use are
// always reachable, because the list scrolls to them.
bool IsReachable(const Control& control) {
    const ScrollView* const list = ListAround(&control);
    if (list && list == ListInUse()) return true;
    return control.IsVisible() && IsOnTop(control);
}

// These are added to distances, so that controls straight ahead come first, and among them those of the same
// list. Otherwise a button below the list could come before the list's next row.
constexpr float beyondAll = 1e5f, beyondList = 3e4f;

float Distance(const Rect& from, const Rect& to, Direction direction) {
    const bool isAcross = direction == Direction::Left || direction == Direction::Right;
    const float sign = direction == Direction::Right || direction == Direction::Down ? 1 : -1;
    const vec2 way = to.Centre() - from.Centre();
    const float along = (isAcross ? way.x : way.y) * sign;
    if (along < 1) return -1;
    const float fromLow = isAcross ? from.y : from.x, fromHigh = isAcross ? from.Bottom() : from.Right();
    const float toLow = isAcross ? to.y : to.x, toHigh = isAcross ? to.Bottom() : to.Right();
    const float aside = std::max({toLow - fromHigh, fromLow - toHigh, 0.f});  // 0 if `to` is straight ahead
    // A control that isn't straight ahead counts only if it is far enough away in this direction. For
    // example, a switch under a wide field is below the field, not to its right.
    if (aside > 0 &&
        along < (isAcross ? std::max(from.width, to.width) : std::max(from.height, to.height)) / 2)
        return -1;
    return along + (aside > 0 ? beyondAll + 3 * aside : 0) + .2f * std::abs(isAcross ? way.y : way.x);
}

// Scrolls a list, so that text without controls can be read, too. Returns false if it can't scroll that way.
bool ReadOn(ScrollView& list, Direction direction) {
    const bool isAcross = direction == Direction::Left || direction == Direction::Right;
    if (isAcross != (list.direction == ScrollDirection::Horizontal)) return false;
    const bool isOnwards = direction == Direction::Right || direction == Direction::Down;
    const float left = isOnwards ? list.GetEnd() - list.GetPlace() : list.GetPlace();
    if (left < 1) return false;
    const vec2 window = list.GetSize();
    const float step = std::min(left, (isAcross ? window.x : window.y) / 3);
    list.ScrollTo(list.GetPlace() + (isOnwards ? step : -step), .15f);
    return true;
}

// Called if no control is ahead. Scrolls a list in which no control can get the focus now.
void ReadOnElsewhere(const std::vector<Control*>& all, Direction direction) {
    const Widget* const panel = Panel();
    for (Canvas* canvas : Interface::Canvases()) {
        if (!canvas->IsOnScreen()) continue;
        for (Widget* widget : canvas->GetPainted()) {
            auto* const list = dynamic_cast<ScrollView*>(widget);
            if (!list || !IsIn(*list, panel) || !list->IsVisible() || !IsOnTop(*list)) continue;
            const auto isInIt = [list](const Control* control) { return ListAround(control) == list; };
            if (std::ranges::none_of(all, isInIt) && ReadOn(*list, direction)) return;
        }
    }
}

// Gives the place where the next step begins after a row of the list has lost the focus. A step up or down
// begins at the edge of the list, so that it leads into the list.
Rect EdgeOf(const ScrollView& list, Direction direction) {
    const Rect all = list.GetScreenRect();
    if (direction == Direction::Up) return {all.x, all.Bottom(), all.width, 0};
    if (direction == Direction::Down) return {all.x, all.y, all.width, 0};
    return all;
}

std::optional<Direction> Pushed() {
    static constexpr std::pair<Key, Direction> keys[] = {{Key::Up, Direction::Up},
                                                         {Key::Down, Direction::Down},
                                                         {Key::Left, Direction::Left},
                                                         {Key::Right, Direction::Right}};
    static constexpr std::pair<PadButton, Direction> buttons[] = {{PadButton::Up, Direction::Up},
                                                                  {PadButton::Down, Direction::Down},
                                                                  {PadButton::Left, Direction::Left},
                                                                  {PadButton::Right, Direction::Right}};
    for (const auto& [key, direction] : keys)
        if (Input::IsHeld(key)) return direction;
    for (const auto& [button, direction] : buttons)
        if (Input::IsHeld(button)) return direction;
    const vec2 stick(Input::Value(PadAxis::LeftX), Input::Value(PadAxis::LeftY));
    if (std::max(std::abs(stick.x), std::abs(stick.y)) < .6f) return std::nullopt;
    if (std::abs(stick.x) > std::abs(stick.y)) return stick.x > 0 ? Direction::Right : Direction::Left;
    return stick.y > 0 ? Direction::Up : Direction::Down;
}

// Lets the stick move a control, such as a slider, smoothly instead of in steps.
bool Tilt() {
    const vec2 stick(Input::Value(PadAxis::LeftX), Input::Value(PadAxis::LeftY));
    return isRingShown && current && current->IsVisible() && std::abs(stick.x) > std::abs(stick.y) &&
           current->OnTilt(stick.x);
}

// Ignores the smallest movements, because a mouse trembles when somebody types beside it.
bool IsMouseMoving() {
    constexpr float trembles = 2;  // pixels in a frame
    return glm::length(Input::PointerMovement()) > trembles;
}

void NoticeDevice() {
    if (IsMouseMoving() || Input::WasAnythingPressed()) isPadInUse = false;
    for (const EnumMember& button : AllOf<PadButton>())
        isPadInUse |= Input::WasPressed(PadButton(button.value));
    for (const PadAxis axis : {PadAxis::LeftX, PadAxis::LeftY})
        isPadInUse |= std::abs(Input::Value(axis)) > .6f;
    if (isPadInUse) ShowRing(true);  // without a pointer, only the ring shows what has the focus
}

// Asks the focused control, and then the controls that contain it, until one of them handles the step back.
// An open list, for example, closes.
void GoBack() {
    for (const SceneObject* at = current ? &current->GetObject() : nullptr; at; at = at->GetParent())
        if (Control* control = at->GetComponent<Control>(); control && control->OnBack()) return;
}

// `isSeen` says if the ring was already visible, so that the player knew which control a press would use.
void UseKeys(bool isSeen) {
    // Ignore the key that ended the typing, except Tab, which moves the focus.
    const bool isTyping = Input::IsTyping() || wasTyping;
    wasTyping = Input::IsTyping();
    const std::optional<Direction> pushed = isTyping || Tilt() ? std::nullopt : Pushed();
    if (Input::WasAnythingPressed()) heldStick.reset();  // a key that is pressed again at once counts again
    repeatIn -= Time::RealDelta();
    if (pushed && (pushed != heldStick || repeatIn <= 0)) {
        repeatIn = pushed != heldStick ? .4f : .12f;
        Move(*pushed);
    }
    heldStick = pushed;
    if (Input::IsTyping()) return;
    if (Input::WasPressed(Key::Tab)) {
        const std::vector<Control*> all = Controls();
        if (!all.empty()) {
            const auto at = std::find(all.begin(), all.end(), current.Get());
            const std::size_t index = at == all.end() ? all.size() - 1 : std::size_t(at - all.begin());
            const std::size_t step = Input::IsShiftHeld() ? all.size() - 1 : 1;
            Set(all[(index + step) % all.size()]);
            ShowRing(true);
        }
    }
    if (isTyping) return;
    if (Input::WasPressed(Key::Return) || Input::WasPressed(Key::KeypadEnter) ||
        Input::WasPressed(PadButton::A))
        isSeen || !current ? Press() : ShowRing(true);
    if (Input::WasPressed(Key::Escape) || Input::WasPressed(PadButton::B)) GoBack();
}

// Moves the ring to the focused control, and lets it follow when the control moves.
void MoveRing() {
    if (!current || !isRingShown) return;
    Canvas* canvas = current->GetCanvas();
    if (!canvas) return;
    const vec2 size = current->GetSize();
    const Rect whole{0, 0, size.x, size.y}, own = current->FocusBox(whole), seen = current->GetRect();
    const float factor = size.x > 0 ? seen.width / size.x : 1;
    const Rect box{seen.x + own.x * factor, seen.y + own.y * factor, own.width * factor, own.height * factor};
    if (ring.time < 1) {
        ring.time = std::min(ring.time + Time::RealDelta() / Style::ringGlides, 1.f);
        canvas->Changed(false);
    }
    if (box != ring.to) canvas->Changed(false);
    ring.to = box;
    ring.toRadius = current->FocusRadius() * factor;
}

void Change(Control* control) {
    if (current == control) return;
    const Ref<Control> before = current;
    const float t = Eased(Ease::OutCubic, ring.time);
    const auto between = [&](float a, float b) { return a + (b - a) * t; };
    if (before)
        ring.from = {between(ring.from.x, ring.to.x), between(ring.from.y, ring.to.y),
                     between(ring.from.width, ring.to.width), between(ring.from.height, ring.to.height)};
    ring.fromRadius = between(ring.fromRadius, ring.toRadius);
    ring.time = before && isRingShown ? 0 : 1;
    current = control;
    lostIn = control || !before ? nullptr : before->GetObject().FindComponentAbove<VirtualList>();
    // After a row that is gone from its list, the next step leads into the list, not on from the row's place.
    const bool isRow = lostIn && before->GetObject().GetParent() == &lostIn->GetObject();
    hidden = control || !before || isRow || before->GetObject().IsActiveSelf() ? nullptr : before;
    if (before) before->Changed(false), before->OnFocusChanged(false);
    if (!current) return;
    current->Changed(false);
    current->OnFocusChanged(true);
}

}  // namespace

Control* Get() {
    return current.Get();
}

void Touch(Control& control) {
    Change(&control);
}
void Set(Control* control) {
    if (current == control) return;
    Change(control);
    if (ScrollView* const list = ListAround(current.Get())) list->Reveal(*current);
}

void ShowRing(bool shown) {
    if (std::exchange(isRingShown, shown) == shown) return;
    ring.time = 1;
    if (current) current->Changed(false);
}
bool IsRingShown() {
    return isRingShown;
}
bool IsPadInUse() {
    return isPadInUse;
}

std::vector<Control*> Controls() {
    std::vector<Control*> found;
    const Widget* panel = Panel();
    const ScrollView* const list = ListInUse();
    const Canvas* const scrolled = list ? list->GetCanvas() : nullptr;
    for (Canvas* canvas : Interface::Canvases()) {
        canvas->Refresh();
        if (!canvas->IsOnScreen()) continue;
        const std::vector<Widget*> there = canvas == scrolled ? canvas->LocateAll() : canvas->GetPainted();
        for (Widget* widget : there)
            if (Control* control = dynamic_cast<Control*>(widget))
                if (control->canFocus && IsIn(*control, panel) && IsReachable(*control))
                    found.push_back(control);
    }
    return found;
}

Control* First() {
    const std::vector<Control*> all = Controls();
    const auto first = std::ranges::find_if_not(all, &Control::LeadsOut);
    if (first != all.end()) return *first;
    return all.empty() ? nullptr : all.front();
}

void Move(Direction direction) {
    const bool wasShown = isRingShown;
    ShowRing(true);
    const bool isVisible = current && current->IsVisible();
    if (isVisible) {
        if (!wasShown) {  // the first push only shows the ring
            if (ScrollView* const list = ListAround(current.Get())) list->Reveal(*current);
            return;
        }
        if (current->OnMove(direction)) return;
    }
    const std::vector<Control*> all = Controls();
    const Control* const start = current ? current.Get() : hidden.Get();
    ScrollView* list = start ? ListInUse() : lostIn.Get();
    if (list && !list->IsActive()) list = nullptr;
    if (current ? !isVisible && !std::ranges::count(all, current.Get()) : !list) {
        if (all.empty()) return ReadOnElsewhere(all, direction);
        return Set(First());
    }
    if (current && !wasShown && list) return list->Reveal(*current);  // the mouse has scrolled it away
    const Rect from = start ? start->GetScreenRect() : EdgeOf(*list, direction);
    Control* best = nullptr;
    float shortest = 1e9f;
    for (Control* control : all) {
        if (control == current.Get()) continue;
        float distance = Distance(from, control->GetScreenRect(), direction);
        if (distance < 0) continue;
        if (list && ListAround(control) != list) distance += beyondList;
        if (distance < shortest) best = control, shortest = distance;
    }
    if (list && ListAround(best) != list && ReadOn(*list, direction)) return;
    if (!best) return ReadOnElsewhere(all, direction);
    Set(best);
}

void Press() {
    if (!current) return;
    ShowRing(true);
    current->Click();
}

void Enter(Widget& panel) {
    panels.push_back({panel, current});
    const Widget* entered = &panel;
    if (current && !IsIn(*current, entered)) Set(nullptr);
    lostIn = nullptr;
    hidden = nullptr;
}

void Leave(Widget& panel) {
    for (std::size_t i = panels.size(); i-- > 0;) {
        if (!(panels[i].panel == &panel)) continue;
        const Ref<Control> before = panels[i].before;
        const bool wasLast = i + 1 == panels.size();
        panels.erase(panels.begin() + std::ptrdiff_t(i));
        lostIn = nullptr;
        hidden = nullptr;
        if (wasLast && (!current || IsIn(*current, &panel))) Set(before.Get());
        return;
    }
}

void SetAutomatic(bool automatic) {
    isAutomatic = automatic;
}

void Update() {
    if (current && !current->IsActive()) current = nullptr;
    Panel();
    const bool isSeen = isRingShown;
    NoticeDevice();
    if (IsMouseMoving()) ShowRing(false);
    if (isAutomatic) UseKeys(isSeen);
    MoveRing();
}

void PaintRing(Painter& painter, const Rect& box, float radius) {
    using namespace Style;
    const float in = ringGap + ringWidth, out = in + ringEdge;
    painter.Ring(box.Grown(out), radius + out, ringEdge + .5f, ink);
    painter.Ring(box.Grown(in), radius + in, ringWidth, sun);
}

void PaintRing(Painter& painter, const Canvas& canvas) {
    if (!current || !isRingShown || current->GetObject().FindComponentAbove<Canvas>() != &canvas) return;
    if (!current->IsVisible()) return;  // it may be scrolled away
    const float t = Eased(Ease::OutCubic, ring.time);
    const auto between = [&](float a, float b) { return a + (b - a) * t; };
    PaintRing(painter,
              {between(ring.from.x, ring.to.x), between(ring.from.y, ring.to.y),
               between(ring.from.width, ring.to.width), between(ring.from.height, ring.to.height)},
              between(ring.fromRadius, ring.toRadius));
}

}  // namespace platform::Focus
