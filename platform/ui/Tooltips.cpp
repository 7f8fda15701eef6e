#include "platform/ui/Tooltips.h"

#include <limits>

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tip.h"

namespace platform {

COMPONENT(TipAside, fromBelow)

namespace Tooltips {
namespace {

constexpr int above = 1000;  // the order of this canvas, above all others except Immediate's
constexpr float away = 8, margin = 8;

Ref<Widget> owner, waiting;
double waitingSince = 0;
Ref<SceneObject> shown;

Widget* WithTooltip(SceneObject* from) {
    for (SceneObject* at = from; at; at = at->GetParent())
        if (Widget* widget = at->GetComponent<Widget>(); widget && !widget->tooltip->empty()) return widget;
    return nullptr;
}

// Finds a text that is cut off, so that the tooltip can show the whole text. The search is repeated several
// times a second, because a screen that opens may show its texts a little later.
struct CutText {
    Ref<SceneObject> in;
    double nextLook = 0;
    Ref<Label> found;

    // Searches `thing` and everything below it. If a place is given, only a text at that place counts.
    Label* Find(SceneObject* thing, const vec2* place = nullptr) {
        constexpr double betweenLooks = .1;
        if (in == thing && Time::RealNow() < nextLook) return found.Get();
        in = thing, found = nullptr;
        nextLook = Time::RealNow() + betweenLooks;
        if (!thing) return nullptr;
        for (Label* const label : thing->FindComponents<Label>())
            if (label->IsCut() && label->IsVisible() && (!place || label->GetScreenRect().Contains(*place))) {
                found = label;
                break;
            }
        return found.Get();
    }
} underPointer, inFocus;

// Tells whether the player moved the pointer onto a thing. A thing that has opened under a resting pointer
// shows no tooltip, because that could cover what the player wants to read.
struct Question {
    vec2 pointer{0}, clicked{0};
    double movedAt = 0, clickedAt = 0;
    Ref<SceneObject> about;
    bool isAsked = true;

    bool IsAbout(SceneObject* thing) {
        constexpr double justNow = .1, settles = .5;
        constexpr float trembles = 4;  // pixels
        const vec2 at = Input::PointerPosition();
        const double now = Time::RealNow();
        if (Input::WasReleased(Input::MouseButton::Left)) clicked = at, clickedAt = now;
        const bool hasJustClicked = now - clickedAt < settles && glm::distance(at, clicked) < trembles;
        if (std::exchange(pointer, at) != at && !hasJustClicked)
            movedAt = now, isAsked = true;
        else if (!(about == thing) && (hasJustClicked || now - movedAt > justNow))
            isAsked = false;
        about = thing;
        return isAsked;
    }
} question;

std::string TextOf(const Widget& widget) {
    return widget.tooltip->empty() ? widget.ShownText() : widget.tooltip.Get();
}

Tip& GetTip() {
    if (!shown) {
        SceneObject& object = World::Get().GetScene().AddChild("Tooltips");
        World::Get().KeepAcrossScenes(object);
        Canvas& canvas = object.AddComponent<Canvas>();
        canvas.order = above;
        canvas.ignoresPointer = true;
        object.AddChild("Tip").AddComponent<Tip>();
        shown = object;
    }
    return *shown->FindComponent<Tip>();
}

// The area that the tip must not cover: the widget, or the whole bar if the widget is on a bar of the HUD. A
// tip that stands beside its widget must not cover the rest of the panel either.
Rect WhatStaysFree(const Widget& widget, bool isAside) {
    constexpr float highestBar = 100;  // design pixels
    const Rect own = widget.GetRect();
    Rect free = own;
    for (const SceneObject* at = &widget.GetObject(); at; at = at->GetParent()) {
        const auto* const panel = at->GetComponent<Panel>();
        if (!panel) continue;
        const Rect box = panel->GetRect();
        // A parent panel can be elsewhere on the screen: the phone is a child of the bar, but opens above it.
        // The tip may cover such a panel, so stop there.
        if (!box.Contains(own.Centre())) break;
        if (isAside) return {box.x, own.y, box.width, own.height};
        if (panel->surface == Surface::Hud && box.height <= highestBar) free = box;
    }
    return free;
}

void PlaceBeside(const Widget& widget) {
    Tip& tip = GetTip();
    const auto* const aside = widget.GetObject().GetComponent<TipAside>();
    const Rect at = WhatStaysFree(widget, aside);
    const vec2 size = tip.GetSize(), screen = Interface::GetSize();
    if (aside) {
        const float left = at.x - away - size.x, y = std::min(at.y, screen.y - size.y - aside->fromBelow);
        tip.offset = vec2(left >= margin ? left : at.Right() + away, y);
        return;
    }
    float x = widget.GetRect().Centre().x - size.x / 2;
    // If the tip is narrower than the widget or its bar, keep it within that width, so that it doesn't cover
    // a taller bar next to it.
    if (size.x < at.width) x = std::clamp(x, at.x, at.Right() - size.x);
    x = std::clamp(x, margin, std::max(screen.x - size.x - margin, margin));
    const bool fitsBelow = at.Bottom() + away + size.y + margin <= screen.y;
    tip.offset = vec2(x, fitsBelow ? at.Bottom() + away : std::max(at.y - away - size.y, margin));
}

bool Refuses(const Widget& widget) {
    const auto* const control = dynamic_cast<const Control*>(&widget);
    const auto* const tab = dynamic_cast<const Tab*>(&widget);
    return (control && (control->IsDisabled() || control->onlyExplains)) || (tab && tab->isLocked);
}

void Show(Widget& widget) {
    Tip& tip = GetTip();
    tip.text = TextOf(widget);
    shown->SetActive(true);
    PlaceBeside(widget);
    tip.alpha = 0;
    tip.FadeTo(1, Style::hoverTime);
    owner = widget;
}

}  // namespace

void Hide() {
    owner = nullptr;
    if (shown) shown->SetActive(false);
}

void Update() {
    const Pointer::Hit hit = Pointer::Current();
    Widget* under = WithTooltip(hit.object.Get());
    if (const vec2 at = Input::PointerPosition(); !under)
        under = underPointer.Find(hit.isInterface ? hit.object.Get() : nullptr, &at);
    SceneObject* const inUse = Focus::IsRingShown() && Focus::Get() ? &Focus::Get()->GetObject() : nullptr;
    Widget* focused = WithTooltip(inUse);
    if (!focused) focused = inFocus.Find(inUse);
    const bool isAsked = question.IsAbout(hit.object.Get());
    Widget* wanted = focused ? focused : isAsked ? under : nullptr;
    if (!(waiting == wanted)) {
        waiting = wanted;
        waitingSince = Time::RealNow();
    }
    const bool isShown = shown && shown->IsActiveSelf();
    const bool isPressed = Input::WasPressed(Input::MouseButton::Left);
    if (isPressed && under && Refuses(*under)) {  // show at once why the pressed control can't be used
        if (!(owner == under)) Show(*under);
        waiting = under;
        question.isAsked = true;  // also if it has opened under a resting pointer
        return;
    }
    if (isPressed)
        // After a press, the thing under the pointer shows no tooltip: it could cover a menu that opens.
        waitingSince = std::numeric_limits<double>::infinity();
    if (isShown && (!owner || !(owner == wanted) || isPressed || !owner->IsVisible())) Hide();
    if (wanted && !owner && (focused || Time::RealNow() - waitingSince >= Style::tooltipWaits) &&
        !Input::IsHeld(Input::MouseButton::Left)) {
        Show(*wanted);
    } else if (owner) {
        // Set the text in each frame, because it may change while it is shown.
        if (!owner->tooltip->empty()) GetTip().text = owner->tooltip.Get();
        PlaceBeside(*owner);  // in each frame, because the widget may slide in or be scrolled
    }
}

}  // namespace Tooltips
}  // namespace platform
