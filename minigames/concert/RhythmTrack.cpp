#include "minigames/concert/RhythmTrack.h"

#include "platform/core/Random.h"

namespace {

// Distances on the track.
constexpr float closestNotes = .75f,  // between the closest two notes of a song
    lostBehind = .5f,                 // a note this far behind the marker is lost
    inReach = 1;                      // a press counts up to this distance from the marker

NoteButton DrawButton(int dificultad, platform::Random& chance) {
    const int any = chance.Range(1, 6), percent = chance.Range(0, 100);
    if (dificultad < 0) return NoteButton(any);
    if (dificultad == 0) return percent < 71 ? NoteButton::Action : NoteButton::Left;
    if (dificultad == 1)
        return percent > 80 ? NoteButton::Right : percent < 61 ? NoteButton::Action : NoteButton::Left;
    if (percent > 75) return NoteButton(chance.Range(1, 3));
    return percent > 50 ? NoteButton(chance.Range(3, 5)) : NoteButton::Action;
}

Grade GradeAt(float distance) {
    if (distance < .3f) return Grade::Perfect;
    if (distance < .5f) return Grade::Good;
    if (distance < .7f) return Grade::Regular;
    return distance < inReach ? Grade::Bad : Grade::Miss;
}

}  // namespace

void RhythmTrack::CrearNotas(const std::vector<BolaData>& chart, int dificultad, platform::Random& chance) {
    std::optional<float> smallestGap;
    for (std::size_t i = 1; i < chart.size(); ++i) {
        const float gap = chart[i].time - chart[i - 1].time;
        smallestGap = std::min(smallestGap.value_or(gap), gap);
    }
    if (smallestGap > 0.f) distancePerSec = closestNotes / *smallestGap;

    bolas.clear();
    for (const BolaData& data : chart)
        if (data.time < BeatChart::latest) bolas.push_back({data, DrawButton(dificultad, chance)});
    CrearCombos();
}

void RhythmTrack::CrearCombos() {
    for (std::size_t i = 1; i < bolas.size(); ++i) {
        if (!bolas[i].data.continous) continue;
        bolas[i - 1].sostenido = bola::Hold::Start;
        bolas[i].sostenido = bola::Hold::End;
        bolas[i - 1].direccion = bolas[i].direccion = NoteButton::Action;
    }
}

void RhythmTrack::MoveTo(float songTime) {
    while (!bolas.empty() && (songTime - bolas.front().data.time) * distancePerSec > lostBehind) {
        RemoveBolas();
        ++miss;
        Tell(Grade::Miss, Judgement::Cause::Lost);
    }
}

void RhythmTrack::EnviarPulsacion(NoteButton code, bool isRelease, float songTime) {
    MoveTo(songTime);
    if (bolas.empty() || isRelease != esBolaPulsada) return;
    // Ignore the release of other buttons, because only Action holds notes.
    if (isRelease && code != NoteButton::Action) return;
    CheckPrecision(code, isRelease, std::abs(bolas.front().data.time - songTime) * distancePerSec);
}

void RhythmTrack::CheckPrecision(NoteButton code, bool isRelease, float distance) {
    if (!isRelease && distance > inReach) return Tell(Grade::Miss, Judgement::Cause::TooEarly);
    if (!isRelease && code != bolas.front().direccion) {
        RemoveBolas();
        ++miss;
        return Tell(Grade::Miss, Judgement::Cause::WrongButton);
    }
    const Grade grade = GradeAt(distance);
    Count(grade);
    if (grade >= Grade::Regular) aciertosSeguidos += estadoActual == Estados::combo ? 2 : 1;
    if (isRelease || grade != Grade::Miss) {
        esBolaPulsada = !isRelease && bolas.front().sostenido == bola::Hold::Start;
        bolas.pop_front();
    }
    if (isRelease && grade >= Grade::Regular) CambiarEstado(Estados::combo);
    Tell(grade, Judgement::Cause::Timing);
}

void RhythmTrack::RemoveBolas() {
    const bool takesItsEnd = !esBolaPulsada && bolas.front().sostenido == bola::Hold::Start;
    bolas.erase(bolas.begin(), bolas.begin() + (takesItsEnd ? 2 : 1));
    esBolaPulsada = false;
}

void RhythmTrack::CambiarEstado(Estados state) {
    estadoActual = state;
    estadoDelCombo = state == Estados::combo ? std::min(estadoDelCombo + 1, topComboLevel) : 1;
}

void RhythmTrack::Count(Grade grade) {
    ++*std::array{&miss, &bad, &regular, &good, &perfect}[std::size_t(grade)];
}

void RhythmTrack::Tell(Grade grade, Judgement::Cause cause) {
    if (grade < Grade::Regular) {
        aciertosSeguidos = 0;
        CambiarEstado(Estados::normal);
    }
    judged.Raise({grade, cause, aciertosSeguidos});
}
