// How loud each frequency is at one moment of a sound.
#pragma once
#include <span>

#include "platform/sound/SoundData.h"

namespace platform::Spectrum {

// From 0 up to half of `rate`, in even steps, of the left channel around `sample`. The count is a power of
// two.
void Measure(const SoundData& sound, int sample, int rate, std::span<float> magnitudes);

}  // namespace platform::Spectrum
