#include "ui/cooking/UIBonds.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(UIBonds, Panel)

static void PaintBond(Painter& painter, vec2 from, vec2 to, float markAt, std::optional<std::int64_t> bond) {
    constexpr float width = 12, mark = 15;
    if (!bond) return painter.Line(from, to, width / 2, Style::white.Alpha(.45f));
    const bool isGood = *bond > 0, isBad = *bond < 0;
    const Tone tone = isGood ? Style::goodFill : isBad ? Style::badFill : Style::warnFill;
    painter.Line(from, to, width + 6, Style::white);
    painter.Line(from, to, width, tone);
    const vec2 at = glm::mix(from, to, markAt);
    painter.Disc(at, mark + 3, Style::white);
    painter.Disc(at, mark, tone);
    painter.Icon(isGood ? "check" : isBad ? "close" : "minus", at, mark * 1.3f, Style::white);
}

void UIBonds::Show(const Bonds& cuisine, const Bonds& neighbours) {
    cuisine_ = cuisine;
    neighbours_ = neighbours;
    Changed(false);
}

void UIBonds::Paint(Painter& painter, const Rect& box) {
    constexpr float besideTheMiddle = .57f;  // puts the mark between ingredient and cuisine
    Panel::Paint(painter, box);
    std::array<vec2, places> at;
    for (std::size_t i = 0; i < places; ++i) at[i] = GetChildWidgets()[i]->GetPlaceIn(*this).Centre();
    for (std::size_t i = 0; i < places; ++i) {
        PaintBond(painter, at[i], at[(i + 1) % places], .5f, neighbours_[i]);
        PaintBond(painter, at[i], box.Centre(), besideTheMiddle, cuisine_[i]);
    }
}
