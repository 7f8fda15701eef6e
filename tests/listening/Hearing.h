// What a sound is like to ears, in numbers.
#pragma once
#include "platform/sound/SoundData.h"

struct Hearing {
    float loudness = -70;      // on the whole, as broadcasters measure it (LUFS); pauses don't count
    float loudest = -70;       // its loudest 400 milliseconds, likewise
    float peak = 0;            // the highest sample, 0 to 1
    float clipped = 0;         // the share of samples that stand at the limit
    float longestSilence = 0;  // seconds
    float clickAtSeam = 0;  // how far the end lies from the beginning, beyond what the sound does around it
    float clickAtEnds = 0;  // how far it begins or ends from silence

    explicit Hearing(const platform::SoundData& sound, float volume = 1);
};
