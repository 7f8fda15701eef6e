// Short sounds described as text: assets/sounds/*.sound. README.md explains the words.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/sound/SoundData.h"

namespace platform {

class Synth {
public:
    explicit Synth(std::string_view text);  // throws std::runtime_error with "line N: …"
    SoundData Make() const;

private:
    ENUM_IN_CLASS(Wave, int, sine, triangle, square, saw, noise)
    struct Glide {  // from one value to another, evenly for the ear
        float from = 0, to = 0;
        float At(float part) const;
    };
    struct Partial {
        float times, volume;
    };
    struct Layer {
        Wave wave = Wave::sine;
        Glide pitch{440, 440};
        float at = 0, length = .2f, attack = .002f, hold = 0, fall = 4, release = .004f, volume = .5f,
              pan = 0;
        Glide low{0, 0}, high{0, 0};  // a low and a high pass filter; 0: none
        float vibrato = 0, vibratoDepth = 0;
        std::vector<Partial> partials{{1, 1}};
        int times = 1;      // how often it comes
        float every = .1f;  // seconds
        float step = 0;     // half tones higher each time
        float loose = 0;    // how uneven the repeats are, 0 to 1
    };
    static Layer ReadLayer(std::string_view line);
    void Add(const Layer& layer, int repeat, std::vector<float>& left, std::vector<float>& right) const;

    std::vector<Layer> layers_;
    float echo_ = 0;      // of a small warm room, 0 to 1
    float volume_ = .8f;  // of its loudest moment
    float loop_ = 0;      // seconds after which its end flows into its beginning
};

}  // namespace platform
