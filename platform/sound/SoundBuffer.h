// The copy of a sound's samples that OpenAL plays from. Closing the output empties it.
#pragma once
#include "platform/sound/SoundData.h"

namespace platform {

class SoundBuffer {
public:
    SoundBuffer() = default;
    SoundBuffer(const SoundBuffer&) = delete;
    SoundBuffer& operator=(const SoundBuffer&) = delete;
    ~SoundBuffer();

    unsigned Get() const;  // 0 while it is empty
    void Fill(const SoundData& data);

private:
    unsigned buffer_ = 0;
    int output_ = 0;  // the opening of the output that it belongs to
};

}  // namespace platform
