// A sound that can be played: assets/sounds/click.sound, assets/music/first_room.notes …
//     std::shared_ptr<Sound> click = Sound::Load("sounds/click");
//     SoundSource::PlayOnce(click);
// Files are .ogg, .wav, .sound (a short sound described as text, see README.md) or .notes (music
// written as notes). Long ones are prepared in the background: nothing waits for them.
#pragma once
#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <string_view>

#include "platform/resources/Resources.h"

namespace platform {

class Sound : public Resource {
public:
    static std::shared_ptr<Sound> Load(std::string_view path);  // a missing one is logged, and silent
    static std::shared_ptr<Sound> FromSamples(std::string name, std::span<const std::int16_t> samples,
                                              int channels, int rate);
    ~Sound() override;

    std::string name;  // the file's name without its ending
    bool IsReady() const;
    bool IsMissing() const;

    // 0 until it is ready.
    float Seconds() const;
    int SampleRate() const;
    int SampleCount() const;  // of each channel
    int ChannelCount() const;
    std::span<const std::int16_t> Samples() const;  // left, right, left, right …

private:
    friend class SoundVoice;
    Sound();
    struct Data;
    std::shared_ptr<Data> data_;  // the thread that prepares it holds it too
};

}  // namespace platform
