// Plays a score into samples, some thirty times faster than it lasts, and keeps them in the cache.
#pragma once
#include <atomic>

#include "platform/sound/Score.h"
#include "platform/sound/SoundData.h"

namespace platform::Orchestra {

int CountSamples(const Score& score);  // of each channel, without playing it

// Throws std::runtime_error if it can't, also when `stop` becomes true on the way.
SoundData Play(const Score& score, const std::atomic<bool>& stop);

// The same through the cache; `text` is what the score was read from.
SoundData PlayCached(const Score& score, std::string_view text, const std::atomic<bool>& stop);

}  // namespace platform::Orchestra
