// Samples as a sound card takes them: left, right, left, right …
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

namespace platform {

struct SoundData {
    static constexpr int usualRate = 44100;

    std::vector<std::int16_t> samples;
    int channels = 1;
    int rate = usualRate;

    int Count() const { return int(samples.size()) / channels; }  // of each channel
    float Seconds() const { return float(Count()) / float(rate); }
    SoundData Mono() const;

    // The bytes of a file; throw std::runtime_error with the reason.
    static SoundData FromOgg(std::string_view bytes);
    static SoundData FromWav(std::string_view bytes);
    std::string ToWav() const;
};

}  // namespace platform
