// A picture, cut to rounded corners, filled in part, tinted or grey.
//     <Image picture="covers/goats" corners="18" width="180" height="252"/>
//     <Image picture="ui/frame" slices="12"/>       image->texture = camera.target;
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Picture;
class Texture;

ENUM(Fit, int, Cover, Contain, Stretch)
ENUM(FillDirection, int, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise)

class Image : public Widget {
public:
    Image();
    ~Image() override;

    Property<std::shared_ptr<Picture>> picture{this};
    Look<std::shared_ptr<Texture>> texture{this};  // instead: one that is drawn in the game
    Look<Rect> part{this, Rect{0, 0, 1, 1}};       // of the texture
    Look<Fit> fit{this};
    Look<Corners> corners{this};
    Look<Sides> slices{this};  // of the picture: corners that keep their size while the rest stretches
    Look<Tone> tint{this, Style::white};
    Look<Tone> edge{this};
    Look<float> edgeWidth{this, 3};
    Look<ShadowStyle> shadow{this};
    Look<float> amount{this, 1};  // how much of it is there
    Look<FillDirection> direction{this};

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    void PaintPicture(Painter& painter, const Rect& box, const Corners& corners);
};

}  // namespace platform
