#include "platform/ui/widgets/Image.h"

#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Image, Widget, picture, fit, corners, slices, tint, edge, edgeWidth, shadow, amount, direction)

Image::Image() = default;
Image::~Image() = default;

vec2 Image::MeasureContent(vec2 room) {
    if (!GetChildWidgets().empty()) return Widget::MeasureContent(room);
    return picture.Get()   ? vec2(picture->get()->GetSize())
           : texture.Get() ? vec2(texture->get()->GetSize())
                           : vec2(0);
}

void Image::PaintPicture(Painter& painter, const Rect& box, const Corners& corners) {
    if (texture.Get())
        painter.Picture(std::shared_ptr<const Texture>(texture.Get()), box, corners, part, tint);
    else if (!(slices.Get() == Sides()))
        painter.Sliced(picture, box, slices, tint);
    else
        painter.Picture(picture.Get(), box, corners,
                        fit == Fit::Cover     ? PictureFit::Cover
                        : fit == Fit::Contain ? PictureFit::Contain
                                              : PictureFit::Stretch,
                        tint);
}

void Image::Paint(Painter& painter, const Rect& box) {
    painter.Shadow(box, corners, Style::ShadowOf(shadow));
    const float line = edge->IsClear() ? 0 : edgeWidth.Get();
    if (line > 0) painter.Box(box, corners, edge);
    const Rect inside = box.Grown(-line);
    const float shown = std::clamp(amount.Get(), 0.f, 1.f);
    if (shown <= 0) return;
    const Painter::State before = painter.state;
    if (shown < 1) {
        Rect cut = inside;
        switch (direction) {
            case FillDirection::LeftToRight:
                cut.width *= shown;
                break;
            case FillDirection::RightToLeft:
                cut.x += cut.width * (1 - shown), cut.width *= shown;
                break;
            case FillDirection::TopToBottom:
                cut.height *= shown;
                break;
            case FillDirection::BottomToTop:
                cut.y += cut.height * (1 - shown), cut.height *= shown;
                break;
            case FillDirection::Clockwise:
                painter.ClipToSector(inside.Centre(), shown);
                break;
        }
        painter.Clip(cut);
    }
    PaintPicture(painter, inside, corners->Grown(-line));
    painter.state = before;
}

}  // namespace platform
