// For authors: turns the text dump of a MIDI file into a grid of sixteenth notes in the log.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

struct infoNota {
    int posicion = 0;  // step of the grid
    bool onOff = false;
    int canal = 0, nota = 0, volumen = 0;
    std::string notaTxt;
};

class MidiConverter : public platform::Component {
public:
    void Start() override;
    std::string Convert(std::string_view dump);  // the grid, with the notes of the dumps before it
    static std::string GetNoteName(int nota);

    std::vector<std::string> midiTxt;  // paths
    std::vector<infoNota> allNotes;    // of channel 1
};
