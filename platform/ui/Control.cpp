#include "platform/ui/Control.h"

#include "platform/core/Log.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Sounds.h"

namespace platform {

COMPONENT_FROM(Control, Widget, showAs, canFocus, clickSound)

Control::Control() {
    takesPointer = true;
}

void Control::Click() {
    if (IsDisabled()) return;
    for (const SceneObject* at = &GetObject(); at; at = at->GetParent())
        if (const Widget* widget = at->GetComponent<Widget>(); widget && widget->IsBusy()) return;
    const Ref<Control> self = this;
    if (!clickSound.empty()) Sounds::Play(clickSound);
    OnClicked();
    if (self) clicked.Raise();
}

bool Control::IsHovered() const {
    return showAs == ControlState::Own ? hovered_ : showAs == ControlState::Hover;
}
bool Control::IsPressed() const {
    return showAs == ControlState::Own ? pressed_ : showAs == ControlState::Pressed;
}
bool Control::IsFocused() const {
    return Focus::Get() == this;
}
bool Control::IsDisabled() const {
    return showAs == ControlState::Own ? !IsUsable() : showAs == ControlState::Disabled;
}

float Control::HoverAmount() const {
    return showAs == ControlState::Own ? hoverAmount_ : showAs == ControlState::Hover ? 1 : 0;
}
float Control::PressAmount() const {
    return showAs == ControlState::Own ? pressAmount_ : showAs == ControlState::Pressed ? 1 : 0;
}

void Control::Animate(float& amount, float to, float seconds, Ease ease, Tweens::Id& tween) {
    GetTweens().Stop(tween);
    tween = GetTweens().Start(seconds, ease, [this, &amount, from = amount, to](float t) {
        amount = from + (to - from) * t;
        Changed(false);
    });
}

void Control::SetPressed(bool pressed) {
    if (std::exchange(pressed_, pressed) == pressed) return;
    if (pressed)
        Animate(pressAmount_, 1, Style::pressTime, Ease::Linear, pressTween_);
    else
        Animate(pressAmount_, 0, Style::releaseTime, Ease::OutBack, pressTween_);
}

void Control::SetHovered(bool hovered) {
    if (std::exchange(hovered_, hovered) == hovered) return;
    Animate(hoverAmount_, hovered ? 1 : 0, Style::hoverTime, Ease::Linear, hoverTween_);
}

void Control::OnPointerEnter(PointerEvent&) {
    if (!IsDisabled()) SetHovered(true);
}
void Control::OnPointerExit(PointerEvent&) {
    SetHovered(false);
    SetPressed(false);
}
void Control::OnPointerDown(PointerEvent& event) {
    if (event.button != PointerEvent::Button::Left) return;
    event.used = true;
    if (IsDisabled()) return;
    SetPressed(true);
    if (canFocus) Focus::Touch(*this);
}
void Control::OnPointerUp(PointerEvent& event) {
    SetPressed(false);
}
void Control::OnPointerClick(PointerEvent& event) {
    if (event.button != PointerEvent::Button::Left) return;
    event.used = true;
    const Ref<Control> self = this;
    Click();
    // If the click has hidden the page with this control, the second click of a double click does nothing,
    // because it would hit what is there now.
    if (self && self->GetObject().IsActiveSelf() && !self->GetObject().IsActive()) Pointer::EndClicks();
}

// Paints a focus ring if `showAs` asks for it. The canvas paints the ring of the control that has the focus.
void Control::PaintAbove(Painter& painter, const Rect& box) {
    if (showAs == ControlState::Focused) Focus::PaintRing(painter, FocusBox(box), FocusRadius());
}

void Control::OnDisable() {
    GetTweens().Stop(hoverTween_);
    GetTweens().Stop(pressTween_);
    hovered_ = pressed_ = false;
    hoverAmount_ = pressAmount_ = 0;
    if (Focus::Get() == this) Focus::Set(nullptr);
    Widget::OnDisable();
}

}  // namespace platform
