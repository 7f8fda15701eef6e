#include "tests/listening/Hearing.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <numeric>

using platform::SoundData;

namespace {

// Makes high notes count more than low ones, as for an ear, with the two filters of ITU-R BS.1770.
class Ear {
public:
    explicit Ear(int rate) {
        const double shelf = std::tan(std::numbers::pi * 1681.974 / rate), gain = std::pow(10, 3.99984 / 20);
        const double bow = std::pow(gain, .499667), damping = shelf / .707175;
        const double scale = 1 + damping + shelf * shelf;
        head_ = {(gain + bow * damping + shelf * shelf) / scale, 2 * (shelf * shelf - gain) / scale,
                 (gain - bow * damping + shelf * shelf) / scale, 2 * (shelf * shelf - 1) / scale,
                 (1 - damping + shelf * shelf) / scale};
        const double low = std::tan(std::numbers::pi * 38.13547 / rate), lowDamping = low / .500327;
        const double lowScale = 1 + lowDamping + low * low;
        bass_ = {1, -2, 1, 2 * (low * low - 1) / lowScale, (1 - lowDamping + low * low) / lowScale};
    }
    double Hear(double sample) { return bass_.Step(head_.Step(sample)); }

private:
    struct Filter {
        double b0 = 1, b1 = 0, b2 = 0, a1 = 0, a2 = 0;
        double in1 = 0, in2 = 0, out1 = 0, out2 = 0;
        double Step(double in) {
            const double out = b0 * in + b1 * in1 + b2 * in2 - a1 * out1 - a2 * out2;
            in2 = std::exchange(in1, in);
            out2 = std::exchange(out1, out);
            return out;
        }
    };
    Filter head_, bass_;
};

double ToLoudness(double energy) {
    return -.691 + 10 * std::log10(std::max(energy, 1e-10));
}

// The energy that both ears get in each tenth of a second.
std::vector<double> Tenths(const SoundData& sound) {
    const int tenth = sound.rate / 10;
    std::vector<double> energies(
        std::size_t(sound.Count() / tenth + 4));  // so that a short sound has 400 ms, too
    for (int channel = 0; channel < sound.channels; ++channel) {
        Ear ear(sound.rate);
        for (int i = 0; i < sound.Count(); ++i) {
            const double heard = ear.Hear(sound.samples[std::size_t(i * sound.channels + channel)] / 32768.);
            energies[std::size_t(i / tenth)] += heard * heard / tenth * (sound.channels == 1 ? 2 : 1);
        }
    }
    return energies;
}

double MeanAbove(const std::vector<double>& blocks, double loudness) {
    double sum = 0;
    int count = 0;
    for (const double block : blocks)
        if (ToLoudness(block) > loudness) sum += block, ++count;
    return count ? sum / count : 0;
}

}  // namespace

Hearing::Hearing(const SoundData& sound, float volume) {
    if (sound.samples.empty()) return;
    const std::vector<double> tenths = Tenths(sound);
    std::vector<double> blocks;
    for (std::size_t i = 0; i + 4 <= tenths.size(); ++i)
        blocks.push_back(std::accumulate(&tenths[i], &tenths[i] + 4, 0.) / 4);
    loudest = float(ToLoudness(*std::ranges::max_element(blocks)));
    loudness = float(ToLoudness(MeanAbove(blocks, ToLoudness(MeanAbove(blocks, -70)) - 10)));

    const float turnedUp = 20 * std::log10(volume);
    loudest += turnedUp;
    loudness += turnedUp;

    int silent = 0;
    for (const double tenth : tenths) {
        silent = ToLoudness(tenth) < -60 ? silent + 1 : 0;
        longestSilence = std::max(longestSilence, float(silent) / 10);
    }

    const int count = sound.Count(), around = std::min(count - 1, sound.rate / 20);
    for (int channel = 0; channel < sound.channels; ++channel) {
        const auto at = [&](int i) {
            return float(sound.samples[std::size_t(i * sound.channels + channel)]) / 32768;
        };
        float usual = 0;  // the largest step between two samples near the seam
        for (int i = 0; i < around; ++i)
            usual = std::max(
                {usual, std::abs(at(i + 1) - at(i)), std::abs(at(count - 1 - i) - at(count - 2 - i))});
        clickAtSeam = std::max(clickAtSeam, std::abs(at(0) - at(count - 1)) - usual);
        clickAtEnds = std::max({clickAtEnds, std::abs(at(0)), std::abs(at(count - 1))});
    }
    constexpr int limit = 28900;
    std::size_t atLimit = 0;
    for (const int sample : sound.samples) {
        peak = std::max(peak, float(std::abs(sample)) / 32768);
        atLimit += std::abs(sample) >= limit;
    }
    clipped = float(atLimit) / float(sound.samples.size());
}
