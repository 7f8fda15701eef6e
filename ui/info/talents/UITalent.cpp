#include "ui/info/talents/UITalent.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT_FROM(UITalent, Control, talentID, isLarge)

namespace {

constexpr float radius = 16, markHeight = 22;

struct Measures {
    vec2 card;
    float edge, picture, name;
};
constexpr Measures small{{180, 58}, 8, 28, 15}, large{{376, 86}, 18, 44, 18};

bool IsFull(const Talent& talent) {
    return talent.rank > 0 && talent.rank >= talent.rankMax;
}

// The mark on the card's corner: a check if the talent is fully learned, a lock if it can't be learned yet,
// and its rank otherwise.
std::string MarkOf(const Talent& talent) {
    if (IsFull(talent)) return "<icon=check>";
    if (Engine::Get()->vidstar->mainLevel < talent.conditions.requirementLevel)
        return Join("<icon=lock>", talent.conditions.requirementLevel);
    return talent.isAvailable ? Join(talent.rank, " / ", talent.rankMax) : "<icon=lock>";
}

}  // namespace

void UITalent::UpdateData(Talent& shown) {
    talent = &shown;
    name_.Set(LocaleManager::getLiteral(shown.literal), {.size = (isLarge ? large : small).name,
                                                         .bold = true,
                                                         .lineHeight = 1.15f,
                                                         .maxLines = 2,
                                                         .smallest = Style::smallestText});
    mark_.Set(MarkOf(shown), {.size = 15, .bold = true, .wraps = false});
    Changed();
}

bool UITalent::CanBeBought() const {
    return talent && talent->isAvailable && Engine::Get()->vidstar->talentPoints >= 1;
}

void UITalent::OnButtonRankUp() {
    if (!CanBeBought() || !rankUp) return;
    rankUp(*talent);
    scale = 1.15f;
    ScaleTo(1, Style::barMoves);
}

float UITalent::FocusRadius() const {
    return radius;
}

Rect UITalent::FocusBox(Rect box) const {
    return {box.x, box.y - markHeight / 2, box.width, box.height + markHeight / 2};
}

vec2 UITalent::MeasureContent(vec2) {
    return (isLarge ? large : small).card;
}

void UITalent::Paint(Painter& painter, const Rect& box) {
    if (!talent) return;
    const bool isLearned = talent->rank > 0, isBlocked = !isLearned && !talent->isAvailable;
    painter.Shift({0, -2 * HoverAmount() + 3 * PressAmount()});
    if (talent->isAvailable) painter.Shadow(box, radius, Style::rest);
    painter.Box(box, radius, isLearned ? Style::accentTint : isBlocked ? Style::flat : Style::white);
    if (CanBeBought())
        painter.Ring(box, radius, 3, Style::teal);
    else if (isLearned)
        painter.Ring(box, radius, 3, Style::accent);
    const Measures& m = isLarge ? large : small;
    const float nameStart = m.picture + 2 * m.edge + 2;
    name_.Fit(box.width - nameStart - m.edge);
    painter.TextInMiddle(name_, {nameStart, 2, box.width, box.height}, isBlocked ? Style::dim : Style::ink);
    PaintMark(painter, box);
    painter.state.isGrey |= isBlocked;
    painter.Icon(talent->picture, {m.edge + 2 + m.picture / 2, box.height / 2}, m.picture);
}

void UITalent::PaintMark(Painter& painter, const Rect& box) {
    const float width = std::max(markHeight, std::ceil(mark_.Fit(endless).x) + 10);
    const Rect mark{box.width - width - 2, 1 - markHeight / 2, width, markHeight};
    const Tone fill = CanBeBought() ? Style::teal : talent->rank > 0 ? Style::accent : Style::dim;
    painter.Box(mark.Grown(2), platform::round, Style::white);
    painter.Box(mark, platform::round, fill);
    painter.TextInCentre(mark_, mark, Style::white);
}
