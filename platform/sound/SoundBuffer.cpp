/*
 * Remembers in which opening of the output the buffer was made: once the output has closed or the
 * card is lost, Get() gives 0, so a stale number is neither played nor deleted.
 */
#include "platform/sound/SoundBuffer.h"

#include <AL/al.h>

#include "platform/sound/SoundOutput.h"

namespace platform {

SoundBuffer::~SoundBuffer() {
    const auto lock = SoundOutput::KeepOpen();
    if (const ALuint buffer = Get()) alDeleteBuffers(1, &buffer);
}

unsigned SoundBuffer::Get() const {
    return output_ == SoundOutput::Opening() ? buffer_ : 0;
}

void SoundBuffer::Fill(const SoundData& data) {
    // Closing the device takes this lock exclusively, so the context can't vanish between the
    // check and the OpenAL calls.
    const auto lock = SoundOutput::KeepOpen();
    if (!SoundOutput::IsHeard()) return;
    output_ = SoundOutput::Opening();
    alGenBuffers(1, &buffer_);
    alBufferData(buffer_, data.channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, data.samples.data(),
                 ALsizei(data.samples.size() * 2), data.rate);
}

}  // namespace platform
