#include "ui/fashion/sets/SynergyGroup.h"

#include <algorithm>

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/draw/TextBlock.h"

using namespace platform;

COMPONENT_FROM(SynergyGroup, Widget, size)

static constexpr int most = 3;

void SynergyGroup::SetStars(int current, int compared) {
    current_ = current, compared_ = compared;
    Show(Shown::Stars);
}
void SynergyGroup::ShowInterrogations() {
    Show(Shown::Interrogations);
}
void SynergyGroup::HideAll() {
    Show(Shown::Nothing);
}
void SynergyGroup::Show(Shown shown) {
    shown_ = shown;
    Changed(false);
}

vec2 SynergyGroup::MeasureContent(vec2) {
    return {size * 1.2f * most, size * 1.2f};
}

// Stars that the previewed outfit would add are green with a plus; those it would lose are red with a minus.
void SynergyGroup::Paint(Painter& painter, const Rect& box) {
    if (shown_ == Shown::Nothing) return;
    TextBlock question;
    question.Set("?", {.size = size * .9f, .bold = true});
    for (int i = 0; i < most; ++i) {
        const Rect place{size * 1.2f * float(i), 0, size * 1.2f, box.height};
        if (shown_ == Shown::Interrogations) {
            painter.TextInCentre(question, place, Style::accent);
            continue;
        }
        const bool isThere = i < current_, comes = i < compared_;
        const Tone tone = isThere && comes ? Style::starOn
                          : comes          ? Style::goodFill
                          : isThere        ? Style::badFill
                                           : Style::starOff;
        painter.Icon("star", place.Centre(), size, tone, 1.5f);
        if (isThere != comes)
            painter.Icon(comes ? "plus" : "minus", place.Centre(), size * .5f, Style::white);
    }
}
