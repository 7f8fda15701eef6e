// A value between two others, moved with the mouse, the stick or keys.
//     <Slider name="volume" low="0" high="1" value="0.8"/>
#pragma once
#include <optional>

#include "platform/ui/Control.h"

namespace platform {

class Slider : public Control {
public:
    Slider();

    Look<float> value{this}, low{this, 0}, high{this, 1};
    float step = 0;  // of a key; 0: a tenth of the way. A value is a multiple of it if isStepped.
    bool isStepped = false;
    Event<float> moved;  // by the player

    float GetAmount() const;  // 0 to 1
    float FocusRadius() const override { return round; }
    Rect FocusBox(Rect box) const override;  // the knob
    bool OnMove(Direction direction) override;
    bool OnTilt(float right) override;  // held fully, it goes the whole way in a second
    // A press of a key or gamepad takes hold of it until the next one, or until Escape or B bring its old
    // value back.
    void OnClicked() override;
    bool OnBack() override;
    bool IsHeld() const { return before_.has_value(); }
    void OnFocusChanged(bool focused) override;
    void OnPointerDown(PointerEvent& event) override;
    void OnPointerClick(PointerEvent& event) override { TakeClick(event); }
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    static void TakeClick(PointerEvent& event);
    void MoveTo(float value);
    void Follow(const PointerEvent& event);
    std::optional<float> before_;
};

}  // namespace platform
