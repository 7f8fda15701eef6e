// Which keys, buttons and sticks play the notes.
#pragma once
#include <array>

#include "minigames/concert/bola.h"

class RhythmTrack;

class NoteInput {
public:
    // Plays what was pressed and released since the last frame, each at its own moment of the song.
    void Play(RhythmTrack& track, float songTime);

    bool usesMouse = true;  // not while fingers press the buttons on the screen

private:
    void OnNavigate(RhythmTrack& track, float songTime);

    std::array<bool, 4> wasPushed_{};  // the stick: up, down, left, right
};
