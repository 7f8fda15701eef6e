// A sound that can be played: assets/sounds/click.sound, assets/music/first_room.notes …
//     std::shared_ptr<Sound> click = Sound::Load("sounds/click");
//     SoundSource::PlayOnce(click);
// Files are .ogg, .wav, .sound (a short sound described as text, see README.md) or .notes (music
// written as notes). Long ones are prepared in the background: nothing waits for them.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "platform/resources/Resources.h"
#include "platform/sound/SoundData.h"

namespace platform {

class Sound : public Resource {
public:
    static std::shared_ptr<Sound> Load(std::string_view path);  // a missing one is logged, and silent
    static std::shared_ptr<Sound> FromSamples(std::string name, SoundData data);
    ~Sound() override;
    bool IsWorthKeeping() const override;

    std::string name;  // the file's name without its ending
    bool IsReady() const;
    bool IsMissing() const;

    // 0 until it is ready.
    float Seconds() const;
    int SampleRate() const;
    int SampleCount() const;              // of each channel
    const SoundData& Data() const;        // its samples; a long piece makes them anew, which takes a moment
    unsigned GetBuffer(bool oneChannel);  // OpenAL's number, 0 if there is nothing to hear

private:
    struct State;
    explicit Sound(std::shared_ptr<State> state) : state_(std::move(state)) {}
    std::shared_ptr<State> state_;  // the thread that prepares it holds it too
};

}  // namespace platform
