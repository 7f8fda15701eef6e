// Music written as notes: assets/music/*.notes. README.md explains how to write it.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace platform {

struct Score {
    struct Part {
        std::string name;
        int program = 0;     // of the General MIDI sounds
        bool isKit = false;  // drums
        float volume = .8f, pan = 0, echo = .3f, chorus = 0;
        int lowest = 55;        // named chords are laid out within the octave above this key
        float strum = 0;        // seconds between the notes of a chord
        bool isMelody = false;  // what one would hum, or play along with
    };
    struct Note {
        float start, length;      // seconds
        int part, key, strength;  // strength 1 to 127
    };
    std::vector<Part> parts;
    std::vector<Note> notes;  // by their start
    float seconds = 0;
    float tempo = 100;  // beats a minute
    bool loops = false;
    float loudness = 0;  // its average in decibels below the loudest sample there is; 0: as loud as fits

    static Score Read(std::string_view text);  // throws std::runtime_error with "line N: …"
};

}  // namespace platform
