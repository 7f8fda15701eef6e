// For authors: turns the text dump of a MIDI file into a grid of notes in the log.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

struct infoNota {
    int posicion = 0;  // tick, then step of the grid
    bool onOff = false;
    int canal = 0, nota = 0, volumen = 0;
    std::string notaTxt;
};

class MidiConverter : public platform::Component {
public:
    void Start() override;
    static std::string GetNoteName(int nota);

    std::vector<std::string> midiTxt;  // paths
    int escala = 12;                   // notes of an octave
    int beat = 240;                    // ticks of a step
    std::vector<infoNota> tickInfoRaw, allNotes;
};
