/*
 * Turns a short stretch of a sound into the strength of its frequencies. Measure steps through the
 * sound at the wanted rate, collects two samples for each magnitude under a window that fades both
 * ends, and hands them to Transform, which needs a power of two. The lower half of the result is
 * enough, because the upper half mirrors it for real input.
 */
#include "platform/sound/Spectrum.h"

#include <bit>
#include <complex>
#include <numbers>
#include <stdexcept>

namespace platform::Spectrum {
namespace {

using Value = std::complex<float>;

void Transform(std::vector<Value>& values) {  // a fast Fourier transform in place
    const std::size_t count = values.size();
    // Puts each value at its index with the bits reversed, as the loops below need it: of 8
    // values, 1 and 4 swap.
    for (std::size_t i = 1, j = 0; i < count; ++i) {
        std::size_t bit = count >> 1;
        for (; j & bit; bit >>= 1) j ^= bit;
        j ^= bit;
        if (i < j) std::swap(values[i], values[j]);
    }
    for (std::size_t size = 2; size <= count; size *= 2) {
        const Value step = std::polar(1.f, -2 * std::numbers::pi_v<float> / float(size));
        for (std::size_t start = 0; start < count; start += size) {
            Value factor = 1;
            for (std::size_t i = start; i < start + size / 2; ++i, factor *= step) {
                const Value odd = values[i + size / 2] * factor;
                values[i + size / 2] = values[i] - odd;
                values[i] += odd;
            }
        }
    }
}

}  // namespace

void Measure(const SoundData& sound, int sample, int rate, std::span<float> magnitudes) {
    if (!std::has_single_bit(magnitudes.size()))
        throw std::invalid_argument("a spectrum has a power of two of values");
    const std::size_t count = magnitudes.size() * 2;
    std::vector<Value> values(count);
    const double step = double(sound.rate) / rate;
    for (std::size_t i = 0; i < count; ++i) {
        const long at = sample + long(double(i) * step);
        // Places outside the sound stay 0 and count as silence.
        if (at < 0 || at >= sound.Count()) continue;
        const float turn = 2 * std::numbers::pi_v<float> * float(i) / float(count - 1);
        const float window = .42f - .5f * std::cos(turn) + .08f * std::cos(2 * turn);  // Blackman's
        values[i] = float(sound.samples[std::size_t(at * sound.channels)]) / 32768 * window;
    }
    Transform(values);
    // A full sine on one of these frequencies gives about .42, the mean of the window.
    for (std::size_t i = 0; i < magnitudes.size(); ++i)
        magnitudes[i] = std::abs(values[i]) * 2 / float(count);
}

}  // namespace platform::Spectrum
