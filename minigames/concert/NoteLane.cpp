#include "minigames/concert/NoteLane.h"

#include "minigames/concert/RhythmTrack.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(NoteLane, Widget)
COMPONENT_FROM(NoteSign, Widget, button, isHeld)

namespace {

constexpr float pixelsPerUnit = 112, markerX = 120, noteRadius = 30, flashSeconds = .3f;

struct NoteLook {
    std::string_view glyph;
    Tone fill;
};
constexpr NoteLook noteLooks[] = {{"next", Style::sound},
                                  {"back", Style::infoFill},
                                  {"up", Style::goodFill},
                                  {"down", Style::badFill},
                                  {"star", Style::sun}};

void PaintHold(Painter& painter, vec2 from, vec2 to, Tone tone) {
    painter.Line(from, to, 26, Style::white);
    painter.Line(from, to, 19, tone);
    painter.Disc(to, 19, Style::white);
    painter.Disc(to, 15, tone);
}

}  // namespace

void NoteLane::PaintNote(Painter& painter, vec2 centre, NoteButton button, bool isCombo) {
    const NoteLook& look = noteLooks[int(button) - 1];
    if (isCombo) painter.Disc(centre, noteRadius + 7, Style::sun.Alpha(.45f));
    painter.Disc(centre, noteRadius, Style::white);
    painter.Disc(centre, noteRadius - 4, look.fill);
    if (button != NoteButton::Action) return painter.Icon(look.glyph, centre, 32, Style::white);
    if (!Focus::IsPadInUse()) return painter.Icon(look.glyph, centre, 30, Style::ink);
    const vec2 top = centre + vec2(0, -12);  // three lines form the A of the gamepad's button
    painter.Line(top, centre + vec2(-10, 11), 5, Style::ink);
    painter.Line(top, centre + vec2(10, 11), 5, Style::ink);
    painter.Line(centre + vec2(-6, 4), centre + vec2(6, 4), 4, Style::ink);
}

void NoteLane::Show(const RhythmTrack& track, float songTime) {
    track_ = &track;
    songTime_ = songTime;
    Changed(false);
}

void NoteLane::Flash(Tone tone) {
    flash_ = tone;
    flashedAt_ = songTime_;
}

void NoteLane::Paint(Painter& painter, const Rect& box) {
    const vec2 marker(markerX, box.height / 2);
    painter.Clip(box);
    painter.Line({24, marker.y}, {box.width - 24, marker.y}, 3, Style::white.Alpha(.18f));
    painter.Disc(marker, 40, Style::white.Alpha(.14f));
    painter.Pie(marker, 37, 42, 0, 1, Style::white);
    if (const float age = (songTime_ - flashedAt_) / flashSeconds; age >= 0 && age < 1)
        painter.Disc(marker, std::round(36 + 16 * age), flash_.Alpha(1 - age));
    if (!track_) return;

    const bool isCombo = track_->estadoActual == RhythmTrack::Estados::combo;
    const auto& notes = track_->bolas;
    const auto place = [&](std::size_t i) {
        const float x = (notes[i].data.time - songTime_) * track_->distancePerSec * pixelsPerUnit;
        return marker + vec2(std::min(x, box.width + noteRadius), 0);
    };
    for (std::size_t i = std::min(notes.size(), RhythmTrack::notesInSight + 1); i-- > 0;) {
        if (i == 0 && track_->esBolaPulsada) {
            PaintHold(painter, marker, glm::max(marker, place(0)),
                      isCombo ? Style::sun : Style::accentBright);
            PaintNote(painter, marker, NoteButton::Action, true);
        } else if (i == 0 || notes[i].sostenido != bola::Hold::End) {
            if (notes[i].sostenido == bola::Hold::Start)
                PaintHold(painter, place(i), place(i + 1), Style::sunLip);
            PaintNote(painter, place(i), notes[i].direccion, isCombo);
        }
    }
}

vec2 NoteSign::MeasureContent(vec2) {
    return {2 * noteRadius + (isHeld ? 90 : 0), 2 * noteRadius};
}

void NoteSign::Paint(Painter& painter, const Rect& box) {
    const vec2 centre(noteRadius, box.height / 2);
    if (isHeld) PaintHold(painter, centre, {box.width - 19, centre.y}, Style::sunLip);
    NoteLane::PaintNote(painter, centre, NoteButton(std::clamp(button, 1, 5)), false);
}
