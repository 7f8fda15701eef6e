#include "platform/sound/SoundVoice.h"

#include <AL/al.h>
#include <AL/alext.h>

#include "platform/sound/SoundBus.h"
#include "platform/sound/SoundOutput.h"

namespace platform {

static float ClampedPitch(const SoundVoice::Settings& settings) {
    return std::clamp(settings.pitch, .01f, 8.f);
}

SoundVoice::SoundVoice(std::shared_ptr<Sound> sound, SoundBus& bus, const Settings& wanted, float delay)
    : settings(wanted), sound_(std::move(sound)), bus_(bus), delay_(delay) {
    if (delay <= 0) Begin();
}

SoundVoice::~SoundVoice() {
    Stop();
}

void SoundVoice::Begin() {
    if (!sound_->IsReady()) return;  // `Begin` is called again in each frame
    if (!SoundOutput::IsHeard()) {
        state_ = sound_->SampleCount() ? State::Playing : State::Ended;
        return;
    }
    const unsigned buffer = sound_->GetBuffer(settings.inSpace > 0);
    alGetError();
    if (buffer) alGenSources(1, &source_);
    if (!buffer || alGetError() != AL_NO_ERROR) {  // no samples, or OpenAL has no more sources
        source_ = 0;
        state_ = State::Ended;
        return;
    }
    state_ = State::Playing;
    alSourcei(source_, AL_BUFFER, ALint(buffer));
    alSourcei(source_, AL_SOURCE_RELATIVE, AL_TRUE);
    alSourcef(source_, AL_ROLLOFF_FACTOR, 0);
    if (settings.loop) risen_ = 0;  // fade in, because the beginning of a loop contains the echo of its end
    if (sample_ > 0) SetSample(sample_);
    Apply();
    if (!isPaused_) alSourcePlay(source_);
}

// Works out how loud the sound is and where it comes from, because OpenAL can't do this for a sound that is
// only partly in space.
void SoundVoice::Apply() const {
    float gain = settings.volume * bus_.Gain() * risen_;
    vec3 direction(0, 0, -1);
    if (settings.inSpace > 0) {
        const SoundOutput::Ears& ears = SoundOutput::GetEars();
        const vec3 way = glm::inverse(ears.turn) * (settings.place - ears.place);
        const float distance = glm::length(way);
        const float reach =
            std::clamp((settings.far - distance) / std::max(settings.far - settings.near, .01f), 0.f, 1.f);
        const float heard =
            std::min(1.f, settings.near / std::max(distance, .01f)) * std::min(1.f, reach * 2);
        gain *= 1 + (heard - 1) * settings.inSpace;
        // Our ears look along +z, with +x at their left; OpenAL's look along -z, with +x at their right.
        if (distance > .01f)
            direction = glm::mix(direction, vec3(-way.x, way.y, -way.z) / distance, settings.inSpace);
    }
    alSourcef(source_, AL_GAIN, std::max(gain, 0.f));
    alSourcef(source_, AL_PITCH, ClampedPitch(settings));
    alSourcei(source_, AL_LOOPING, settings.loop);
    alSource3f(source_, AL_POSITION, direction.x, direction.y, direction.z);
}

// Gives the number of the sample that is heard now, or a number below 0 if nothing is heard yet.
float SoundVoice::AskWhatIsHeard() const {
    static const auto getDoubles = LPALGETSOURCEDVSOFT(alGetProcAddress("alGetSourcedvSOFT"));
    const float rate = float(sound_->SampleRate());
    if (!getDoubles || SoundOutput::IsByGameClock()) {
        ALint mixed = 0;
        alGetSourcei(source_, AL_SAMPLE_OFFSET, &mixed);
        return float(mixed);
    }
    ALdouble mixedAndLate[2] = {0, 0};  // seconds
    getDoubles(source_, AL_SEC_OFFSET_LATENCY_SOFT, mixedAndLate);
    const float heard = float(mixedAndLate[0] - mixedAndLate[1] * double(settings.pitch)) * rate;
    const bool hasBegunAgain = settings.loop && heard < 0 && sample_ > float(sound_->SampleCount()) / 2;
    return hasBegunAgain ? heard + float(sound_->SampleCount()) : heard;
}

// Moves `sample_` on evenly, because the sound card tells only in steps which sample is heard. If that sample
// is far from `sample_`, `sample_` jumps to it.
void SoundVoice::Follow(float seconds) {
    const float told = AskWhatIsHeard();
    const float rate = float(sound_->SampleRate());
    const float expected = sample_ + seconds * settings.pitch * rate;
    const float difference = told - expected;
    const bool isNear = std::abs(difference) < .06f * rate;
    sample_ = isNear && !SoundOutput::IsByGameClock() ? expected + difference * .1f : told;
}

// Moves a sound on while no sound card plays it, so that it takes as long as usual.
void SoundVoice::CountOn(float seconds) {
    const auto count = float(sound_->SampleCount());
    sample_ += std::exchange(unheard_, seconds) * ClampedPitch(settings) * float(sound_->SampleRate());
    if (sample_ < count) return;
    if (settings.loop)
        sample_ = std::fmod(sample_, count);
    else
        Stop();
}

void SoundVoice::Update(float seconds) {
    if (isPaused_ && untilStill_ > 0 && (untilStill_ -= seconds) <= 0) alSourcePause(source_);
    if (isPaused_ || state_ == State::Ended) return;
    if (state_ == State::Waiting) {
        if ((delay_ -= seconds) <= 0) Begin();
        return;
    }
    if (!source_) {
        CountOn(seconds);
        if (state_ == State::Playing && SoundOutput::IsHeard()) Begin();
        return;
    }
    ALint playing = 0;
    alGetSourcei(source_, AL_SOURCE_STATE, &playing);
    if (playing != AL_PLAYING) return SoundOutput::IsConnected() ? Stop() : LoseCard();
    Follow(seconds);
    Apply();
    risen_ = std::min(1.f, risen_ + seconds / SoundOutput::fade);
}

void SoundVoice::Stop() {
    state_ = State::Ended;
    if (source_ && SoundOutput::Opening()) SoundOutput::LetGo(source_, sound_);
    source_ = 0;
}

void SoundVoice::Pause() {
    if (std::exchange(isPaused_, true) || !source_) return;
    alSourcef(source_, AL_GAIN, 0);
    untilStill_ = SoundOutput::fade;
}

void SoundVoice::Resume() {
    if (!std::exchange(isPaused_, false) || !source_) return;
    Apply();
    if (std::exchange(untilStill_, 0) > 0) return;  // it hasn't faded out yet, so it simply goes on
    // Go back to where the sound was paused, because it went on while fading out.
    SetSample(sample_);
    alSourcePlay(source_);
}

void SoundVoice::LoseCard() {
    source_ = 0;
    untilStill_ = unheard_ = 0;
}

void SoundVoice::SetSample(float sample) {
    sample_ = std::max(0.f, sample);
    unheard_ = 0;
    if (sample_ > 0) risen_ = 0;
    if (!sound_->IsReady()) return;  // it will begin at this place
    sample_ = std::min(sample_, std::max(0.f, float(sound_->SampleCount() - 1)));
    if (source_) alSourcei(source_, AL_SAMPLE_OFFSET, ALint(sample_));
}

}  // namespace platform
