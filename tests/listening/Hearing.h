// Measures how loud a sound is for an ear, and how clean.
#pragma once
#include "platform/sound/SoundData.h"

struct Hearing {
    float loudness = -70;      // on the whole, as broadcasters measure it (LUFS); pauses don't count
    float loudest = -70;       // its loudest 400 milliseconds, likewise
    float peak = 0;            // the highest sample, 0 to 1
    float clipped = 0;         // the share of samples that stand at the limit
    float longestSilence = 0;  // seconds
    float clickAtSeam = 0;  // the step from the last sample to the first, beyond the largest step near them
    float clickAtEnds = 0;  // the first or last sample, whichever is further from 0

    explicit Hearing(const platform::SoundData& sound, float volume = 1);
};
