/*
 * Draws one toggle as a rounded box with a picture or icon and a line of text, plus a ring and a
 * check mark that fade in as it is switched on. MeasureContent sets up the text block that Paint
 * fits and draws.
 */
#include "ui/fashion/sets/UIModaSetCollabCreation_TogglePair.h"

#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(UIModaSetCollabCreation_TogglePair, Switch, toggleValue, text, icon)

static constexpr float side = 10, sign = 30, between = 8, line = 48;

UIModaSetCollabCreation_TogglePair::UIModaSetCollabCreation_TogglePair() = default;
UIModaSetCollabCreation_TogglePair::~UIModaSetCollabCreation_TogglePair() = default;

vec2 UIModaSetCollabCreation_TogglePair::MeasureContent(vec2) {
    block_.Set(text,
               {.size = 17, .bold = true, .wraps = false, .maxLines = 1, .smallest = Style::smallestText});
    // Endless room gives the width of the uncut text. If that is 50.3, it becomes 51, and 10 + 30
    // + 8 + 10 + 4 bring the box to 113.
    return {side + sign + between + std::ceil(block_.Fit(endless).x) + side + 4, line};
}

void UIModaSetCollabCreation_TogglePair::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const float chosen = OnAmount();
    painter.Shadow(box, 16, rest);
    painter.Box(box, 16, Mix(Mix(white, hover, HoverAmount()), accentTint, chosen));
    if (chosen > 0) painter.Ring(box, 16, 3, Style::accent.Alpha(chosen));
    const Rect place{side, box.Centre().y - sign / 2, sign, sign};
    if (picture.Get())
        painter.Picture(picture, place, 8, PictureFit::Contain);
    else
        painter.Icon(icon.Get(), place.Centre(), 24, ink);
    // In a box 113 wide this leaves 55 for a text of 51; the spare 4 comes from MeasureContent.
    block_.Fit(box.width - 2 * side - sign - between);
    painter.TextInMiddle(block_, {side + sign + between, 0, box.width, box.height}, ink);
    if (chosen > 0) {
        // The mark is 22 wide and starts 15 before the right edge, so it sticks out by 7.
        const Rect mark{box.Right() - 15, -7, 22, 22};
        painter.Box(mark, 11, Style::accent.Alpha(chosen));
        painter.Icon("check", mark.Centre(), 12, white.Alpha(chosen));
    }
}
