// A widget that one can use: it can be hovered, pressed and focused, with the mouse, a finger, keys or a
// gamepad alike.
//     button.clicked.Subscribe([] { ... });
#pragma once
#include "platform/core/Event.h"
#include "platform/ui/Widget.h"

namespace platform {

ENUM(Direction, int, Up, Down, Left, Right)
ENUM(ControlState, int, Own, Normal, Hover, Pressed, Disabled, Focused)

class Control : public Widget {
public:
    Control();

    Event<> clicked;
    Look<ControlState> showAs{this};  // a fixed state, for pictures of it
    Look<bool> canFocus{this, true};
    std::string clickSound = "click";  // empty: none
    bool onlyExplains = false;         // a press shows its tooltip, because it does nothing else

    void Click();  // as if the player did; nothing happens if it can't be used
    bool IsHovered() const;
    bool IsPressed() const;
    bool IsFocused() const;
    bool IsDisabled() const;

    virtual bool LeadsOut() const { return false; }   // of its screen: there keys don't begin
    virtual float FocusRadius() const { return 15; }  // of its corners, for the focus ring
    virtual Rect FocusBox(Rect box) const { return box; }
    // Keys and the stick while it has the focus: true if it used them (a slider moves).
    virtual bool OnMove(Direction direction) { return false; }
    virtual bool OnTilt(float right) { return false; }  // the stick, -1 to 1, in each frame: before OnMove
    virtual bool OnBack() { return false; }             // Escape or B: an open list closes
    virtual void OnFocusChanged(bool focused) {}

    void OnPointerEnter(PointerEvent& event) override;
    void OnPointerExit(PointerEvent& event) override;
    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnPointerClick(PointerEvent& event) override;
    void OnDisable() override;

protected:
    virtual void OnClicked() {}  // before `clicked` is raised
    void PaintAbove(Painter& painter, const Rect& box) override;
    float HoverAmount() const;  // 0 to 1, moving
    float PressAmount() const;  // 0 to 1, and a little beyond when it springs back

    void SetHovered(bool hovered);
    void SetPressed(bool pressed);

private:
    void Animate(float& amount, float to, float seconds, Ease ease, Tweens::Id& tween);
    bool hovered_ = false, pressed_ = false;
    float hoverAmount_ = 0, pressAmount_ = 0;
    Tweens::Id hoverTween_ = 0, pressTween_ = 0;
};

}  // namespace platform
