// Plays one sound at a time from its object's place. In a template:
//     <Radio><SoundSource sound="music/first_room" loop="true" bus="Music" playAtStart="true"
//     inSpace="1"/></Radio>
#pragma once
#include <memory>
#include <span>
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "platform/sound/Sound.h"

namespace platform {

class SoundVoice;

class SoundSource : public Component {
public:
    std::shared_ptr<Sound> sound;
    float volume = 1;
    float pitch = 1;  // 2 is an octave higher and twice as fast
    bool loop = false;
    bool playAtStart = false;
    std::string bus = "FX";
    float inSpace = 0;         // 0: equally loud everywhere; 1: comes from its place
    float near = 1, far = 25;  // full up to `near` metres, silent from `far` on

    SoundSource();
    ~SoundSource() override;

    void Play(float delay = 0);  // from the beginning; if it is paused, from there
    void Stop();
    void Pause();
    void Resume();
    bool IsPlaying() const;  // also while it waits for its delay; not while paused
    bool IsPaused() const;

    float GetSeconds() const;  // where it is
    int GetSample() const;
    void SetSample(int sample);
    void SetSeconds(float seconds);

    // Moves `volume` in real time; ends with Stop() if asked.
    void FadeTo(float volume, float seconds, bool thenStop = false);

    // How loud the frequencies are right now, from 0 up to half the output rate. The count is a power of two.
    void GetSpectrum(std::span<float> magnitudes) const;
    static int OutputRate();

    // Plays it once and forgets it. Without a place it is equally loud everywhere.
    static void PlayOnce(std::shared_ptr<Sound> sound, float volume = 1, float delay = 0,
                         std::string_view bus = "FX");

    void Start() override;
    void LateUpdate() override;
    void OnDisable() override;

private:
    std::shared_ptr<SoundVoice> voice_;
    Tweens::Id fade_ = 0;
    int startSample_ = 0;  // set before it plays
};

// Where the player's ears are: on the last one that became active. Without one, in the camera.
class SoundListener : public Component {
public:
    static SoundListener* Current();  // none if there is none
    void OnEnable() override;
    void OnDisable() override;
};

}  // namespace platform
