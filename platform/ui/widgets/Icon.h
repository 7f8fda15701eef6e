// The picture of a thing (an emoji) or a glyph, alone or on a backing.
//     <Icon icon="money"/>   <Icon icon="back" size="20"/>   <Icon icon="🎮" backing="white" width="44"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Icon : public Widget {
public:
    Icon();

    Property<std::string> icon{this};   // see draw/Icons.h
    Property<float> size{this};         // 0: as fits its backing, or 20
    Look<Tone> tone{this, Style::ink};  // of a glyph
    Look<Tone> backing{this};
    Look<Corners> corners{this, Corners(-1)};  // of the backing; else as its size asks for
    Look<bool> shadow{this, false};
    Look<bool> medal{this, false};  // the backing is a disc in a white one

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
