#include "ui/video/scores/SkillChip.h"

#include <cmath>

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Painter.h"
#include "ui/video/scores/CardSkill.h"

using namespace platform;

COMPONENT_FROM(SkillChip, Widget, size)

namespace {
// Sizes as multiples of the text's size.
constexpr float side = .5f, sign = 1.15f, between = .25f, tall = 1.9f;
}  // namespace

void SkillChip::Show(std::int64_t skill, std::string text) {
    skill_ = skill;
    text_ = std::move(text);
    GetObject().SetActive(CardSkill::Of(skill));
    Changed();
}

void SkillChip::Pop() {
    scale = 1.6f;
    ScaleTo(1, .45f);
}

vec2 SkillChip::MeasureContent(vec2) {
    block_.Set(text_, {.size = size, .bold = true, .wraps = false});
    return {std::ceil(block_.GetSize().x + (2 * side + sign + between) * size), std::round(tall * size)};
}

void SkillChip::Paint(Painter& painter, const Rect& box) {
    const CardSkill* const skill = CardSkill::Of(skill_);
    if (!skill) return;
    const float radius = std::round(box.height / 3);
    painter.Box(box, radius, skill->tint);
    if (isMarked) painter.Ring(box.Grown(2), radius + 2, 3, skill->fill);
    painter.Icon(skill->icon, {(side + sign / 2) * size, box.Centre().y}, std::round(sign * size));
    painter.TextInMiddle(block_, {(side + sign + between) * size, 0, box.width, box.height},
                         isLoss ? Style::badDark : Style::ink);
}
