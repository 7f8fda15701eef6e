/*
 * Paints a bar filled in proportion to its value, which pulses while a need is at .2 or less.
 * Paint works out the pulse from the clock alone, so a repeated call has to ask for new pictures.
 * MoveTo animates the same value that Paint reads.
 */
#include "platform/ui/widgets/ProgressBar.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(ProgressBar, Widget, value, fill, track, isNeed)

namespace {
constexpr float pulseStep = 1 / 15.f;  // seconds between two pictures of the pulse, enough to look smooth
}

ProgressBar::ProgressBar() = default;

void ProgressBar::OnEnable() {
    Widget::OnEnable();
    // Being enabled again while the call still waits must not add a second one.
    if (IsCallWaiting("pulse")) return;
    CallRepeatedly(
        pulseStep, pulseStep,
        [this] {
            if (isNeed && value <= .2f) Changed(false);
        },
        "pulse");
}

void ProgressBar::MoveTo(float to, float seconds) {
    // Two animations would both write the value, so the earlier one stops and the new one starts
    // from wherever it had got to.
    GetTweens().Stop(moving_);
    moving_ = GetTweens().Start(seconds, Ease::OutCubic,
                                [this, from = value.Get(), to](float t) { value = from + (to - from) * t; });
}

vec2 ProgressBar::MeasureContent(vec2 room) {
    return {120, 12};
}

void ProgressBar::Paint(Painter& painter, const Rect& box) {
    painter.Box(box, round, track);
    const float shown = std::clamp(value.Get(), 0.f, 1.f);
    if (shown <= 0) return;
    Tone tone = isNeed ? Style::NeedFill(shown * 100) : fill;
    if (isNeed && shown <= .2f) {
        // The wave runs from 1 to 0 and back, which keeps the alpha between .45 and 1 times the
        // tone's own. Whole turns are dropped before the cast to float, so that a large clock
        // value doesn't cost precision.
        const float wave =
            .5f + .5f * std::cos(float(std::fmod(Time::RealNow() / Style::lowNeedPulses, 1.)) * 6.2831853f);
        tone = tone.Alpha(tone.colour.a * (.45f + .55f * wave));
    }
    // Paint a lighter strip along the upper edge.
    const Rect full{box.x, box.y, std::max(box.width * shown, box.height), box.height};
    // With a height of 12 the strip is 3 high and the part below it 9.
    const float shine = std::max(std::round(box.height / 4), 2.f);
    const Rect lower{full.x, full.y + shine, full.width, full.height - shine};
    painter.Box(full, round, tone);
    painter.Box({full.x, full.y, full.width, full.height}, round, Style::white.Alpha(.28f));
    painter.Box(lower, box.height / 2, tone);
}

}  // namespace platform
