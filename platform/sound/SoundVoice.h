// One playing of a sound: what a SoundSource steers, and what PlayOnce leaves to itself.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/sound/Sound.h"

namespace platform {

class SoundBus;

class SoundVoice {
public:
    struct Settings {
        float volume = 1, pitch = 1;
        bool loop = false;
        float inSpace = 0, near = 1, far = 25;
        vec3 place{0};
    };
    SoundVoice(std::shared_ptr<Sound> sound, SoundBus& bus, const Settings& settings, float delay);
    ~SoundVoice();
    SoundVoice(const SoundVoice&) = delete;
    SoundVoice& operator=(const SoundVoice&) = delete;

    Settings settings;  // change them at any time

    void Update(float seconds);
    void Stop();
    void Pause();
    void Resume();
    void LoseCard();  // goes on silently, until there is one again
    bool HasEnded() const { return state_ == State::Ended; }
    bool IsPaused() const { return isPaused_; }

    float GetSample() const { return sample_; }
    void SetSample(float sample);
    const std::shared_ptr<Sound>& GetSound() const { return sound_; }

private:
    enum class State { Waiting, Playing, Ended };  // for its delay, and until the sound is ready
    void Begin();
    void Apply() const;
    void Follow(float seconds);
    void CountOn(float seconds);
    float AskWhatIsHeard() const;

    std::shared_ptr<Sound> sound_;
    SoundBus& bus_;
    State state_ = State::Waiting;
    bool isPaused_ = false;
    float untilStill_ = 0;  // seconds in which a paused one fades
    float risen_ = 1;       // one that begins amid its waves comes up from 0
    float delay_ = 0;
    float sample_ = 0;   // what is heard of it now
    float unheard_ = 0;  // the seconds of the last frame, if nothing is
    unsigned source_ = 0;
};

}  // namespace platform
