/*
 * Draws a round portrait: a shadow, a white rim, the backing and then one content, the first there
 * is of texture, picture and icon. The widget's own Paint passes its properties to the static one,
 * which needs no Portrait object, so other code can draw the same face. The icon name "person"
 * leads to a silhouette made of two discs, any other name to an icon.
 */
#include "platform/ui/widgets/Portrait.h"

#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Portrait, Widget, picture, icon, backing)

Portrait::Portrait() = default;
Portrait::~Portrait() = default;

// Paints a simple head with shoulders, for a person without a photo.
static void PaintSilhouette(Painter& painter, const Rect& circle) {
    const Tone tone = Style::accent.Alpha(.45f);
    const vec2 middle = circle.Centre();
    const float size = circle.width;
    const Painter::State before = painter.state;
    painter.ClipRound(circle, size / 2);
    painter.Disc(middle - vec2(0, size * .10f), size * .19f, tone);
    // The shoulders are centred on the lower edge of the circle: for a size of 100 their disc
    // reaches 34 below it, and the clip cuts that part off.
    painter.Disc(middle + vec2(0, size * .50f), size * .34f, tone);
    // This also takes the clip away, which would otherwise cut whatever is painted next.
    painter.state = before;
}

void Portrait::Paint(Painter& painter, const Rect& box, const std::shared_ptr<platform::Picture>& picture,
                     const std::shared_ptr<Texture>& texture, float alpha, Tone backing,
                     std::string_view icon) {
    const float edge = box.width > 80 ? 4 : 3;
    const Rect inside = box.Grown(-edge);
    painter.Shadow(box, round, Style::rest);
    painter.Box(box, round, Style::white);
    painter.Box(inside, round, backing);
    const Tone tint = Style::white.Alpha(alpha);
    if (texture)
        painter.Picture(std::shared_ptr<const Texture>(texture), inside, round, {0, 0, 1, 1}, tint);
    else if (picture)
        painter.Picture(picture, inside, round, PictureFit::Cover, tint);
    else if (icon == "person")
        PaintSilhouette(painter, inside);
    else
        painter.Icon(icon, inside.Centre(), inside.width * .7f, Style::white);
}

void Portrait::Paint(Painter& painter, const Rect& box) {
    Paint(painter, box, picture, texture, 1, backing, icon);
}

}  // namespace platform
