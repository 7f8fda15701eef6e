// A row of a list: a portrait or icon, a name, a second line, and what stands at its end.
//     <ListRow icon="🎮" title="Wobbo 2" text="Console"><Button kind="Buy" text="$240"
//     size="Small"/></ListRow>
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Picture;
class Texture;

class ListRow : public Control {
public:
    ListRow();
    ~ListRow() override;

    Property<std::string> icon{this}, title{this}, text{this};
    Look<Tone> iconBacking{this, Style::sand};
    Property<std::shared_ptr<Picture>> portrait{this};
    Look<std::shared_ptr<Texture>> drawnPortrait{this};
    Look<bool> isChosen{this, false};
    Property<std::string> endGlyph{this, "next"};  // empty: none
    Look<bool> shadow{this, false};                // for a row that lies on no panel
    Property<int> lines{this, 1};                  // the most that `text` takes

    std::string ShownText() const override { return title; }
    float FocusRadius() const override { return 16; }

protected:
    vec2 MeasureContent(vec2 room) override;
    Sides OwnPart(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    bool HasPicture() const;
    TextBlock title_, text_;
};

}  // namespace platform
