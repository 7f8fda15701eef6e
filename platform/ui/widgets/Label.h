// A text. It breaks into lines where its width ends, and ends in "…" where `lines` ends. Tags: TextBlock.h.
//     <Label style="Heading" text="Delete this video?"/>   <Label text="12 May" tone="dim" style="Small"/>
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

ENUM(TextAlign, int, Left, Centre, Right)

class Label : public Widget {
public:
    Label();

    Property<std::string> text{this};
    Property<TextStyle> style{this, TextStyle::Running};
    Property<float> size{this};  // 0: that of the style
    Look<Tone> tone{this, Style::ink};
    Property<TextAlign> textAlign{this};
    Property<int> lines{this};  // the most it shows; 0: all
    Property<bool> wraps{this, true};
    Property<bool> shrinks{this, false};  // gets smaller before it is cut. Not for names: they end in "…"
    Property<bool> hasTags{this, true};   // false for what a player wrote
    Look<bool> shade{this, false};        // a soft dark edge below white text on a picture

    // Counts from the number it shows to another one; `format` makes a text of each step.
    void CountTo(double number, std::function<std::string(double)> format,
                 float seconds = Style::numberCounts);
    std::string ShownText() const override { return block_.PlainText(); }  // the whole text
    bool IsCut() const { return block_.IsShortened(); }

protected:
    bool GivesWay() const override;
    vec2 MeasureContent(vec2 room) override;
    void ArrangeChildren(const Rect& box) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    void Prepare();
    TextBlock block_;
    double counted_ = 0;
    Tweens::Id counting_ = 0;
};

}  // namespace platform
