// A question or a piece of news in the middle of the screen, over a veil, with its medallion on top.
// Its children are its buttons, side by side; for other content use layout="Column".
//     <Popup name="delete" icon="bin" tint="redTint" title="Delete this video?" text="It will be gone for
//     good.">
//       <Button name="keep" size="Large" text="Keep it"/>
//       <Button name="delete" size="Large" kind="Danger" text="Delete"/>
//     </Popup>
#pragma once
#include <cstdint>

#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Popup : public Widget {
public:
    Popup();

    Property<std::string> icon{this}, title{this}, text{this};
    Look<Tone> tint{this, Style::accentTint};  // of the medallion
    Look<Tone> veil{this, Style::veil};
    float ignoresFor = .25f;  // seconds: a press that was meant for something else does nothing
    std::string ShownText() const override { return title; }
    void Say(std::string_view message);  // its first sentence is the title, the rest the text
    void FocusAnswer();                  // the green button, or the first

    // It comes by itself when its object becomes active, and takes the focus to its first button: "no" stands
    // left.
    bool IsBusy() const override { return isBusy_; }
    void OnEnable() override;
    void OnDisable() override;

protected:
    Sides OwnPart(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;
    bool Hits(vec2 point, const Rect& box) const override { return true; }  // nothing behind the veil

private:
    float shown_ = 0;               // of the veil
    std::int64_t closedIn_ = -100;  // this frame
    Tweens::Id veiling_ = 0;
    bool isBusy_ = false;
    TextBlock title_, text_;
};

}  // namespace platform
