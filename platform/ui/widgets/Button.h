// A toy button: a face over a lip.
//     <Button name="ok" kind="Go" text="Make video"/>   <Button icon="back" isRound="true"/>
//     <Button kind="Buy" text="$240"/>                  <Button text="Game shop" icon="shop" size="Small"/>
// Widgets inside it stand behind its own text, in a row.
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

// Go: the one main action. Buy: costs money. Danger: can't be undone. Ghost: inside rows and texts.
ENUM(ButtonKind, int, Plain, Go, Buy, Danger, Ghost)
ENUM(ButtonSize, int, Small, Normal, Large)

class Button : public Control {
public:
    Button();

    Property<std::string> text{this}, icon{this};
    Look<ButtonKind> kind{this};
    Property<ButtonSize> size{this, ButtonSize::Normal};
    Property<bool> isRound{this, false};
    Property<bool> isLocked{this, false};  // with the lock glyph; say somewhere what opens it
    Look<bool> isTooDear{this, false};     // a price that can't be paid, in red
    Property<Align> textAlign{this, Align::Centre};
    Look<float> iconSize{this};  // 0: as its size asks for
    Look<Tone> tone{this};       // of text and glyph, instead of that of its kind

    std::string ShownText() const override { return text; }
    bool LeadsOut() const override { return icon.Get() == "back" || icon.Get() == "close"; }
    float FocusRadius() const override;
    Rect FocusBox(Rect box) const override;  // with the lip

protected:
    float SpareWidth() const override;
    vec2 MeasureContent(vec2 room) override;
    Sides OwnPart(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    std::string_view ShownIcon() const;
    float OwnWidth(float room);
    float SidePadding() const;
    TextBlock block_;
    float start_ = 0, room_ = 0;  // of its own text
};

}  // namespace platform
