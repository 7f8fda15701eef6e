// The notes of a song that are still to come, and how well each is played. It knows no frames: whoever
// presses says at which second of the song that was.
#pragma once
#include <deque>
#include <vector>

#include "minigames/concert/bola.h"
#include "platform/core/Event.h"

namespace platform {
class Random;
}

enum class Grade { Miss, Bad, Regular, Good, Perfect };

struct Judgement {
    enum class Cause { Timing, TooEarly, WrongButton, Lost };

    Grade grade = Grade::Miss;
    Cause cause = Cause::Timing;
    int streak = 0;  // after it

    bool IsHit() const { return grade >= Grade::Regular; }
};

class RhythmTrack {
public:
    enum class Estados { normal, combo };
    static constexpr int topComboLevel = 4;
    static constexpr std::size_t notesInSight = 10;

    void CrearNotas(const std::vector<BolaData>& chart, int dificultad, platform::Random& chance);

    void MoveTo(float songTime);  // notes that have passed the marker by then are lost
    // A press while a note is held, and a release while none is, count for nothing.
    void EnviarPulsacion(NoteButton code, bool isRelease, float songTime);

    platform::Event<const Judgement&> judged;

    std::deque<bola> bolas;      // the next one first
    float distancePerSec = 100;  // the closest two notes are always equally far apart on the track
    bool esBolaPulsada = false;  // a note is being held; the first one is its end
    Estados estadoActual = Estados::normal;
    int estadoDelCombo = 1;    // rises with each note that is held to its end
    int aciertosSeguidos = 0;  // the streak
    int perfect = 0, good = 0, regular = 0, bad = 0, miss = 0;

private:
    void CrearCombos();
    void CheckPrecision(NoteButton code, bool isRelease, float distance);
    void CambiarEstado(Estados state);
    void RemoveBolas();  // the first one, with its end if it is to be held
    void Count(Grade grade);
    void Tell(Grade grade, Judgement::Cause cause);
};
