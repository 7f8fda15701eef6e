/*
 * Gives a scene object one voice at a time, shared with SoundOutput, which moves it on in each
 * update until it has ended. The component's fields reach the voice as a copy: LateUpdate renews
 * it, so a changed volume, pitch or place is heard from the output's next update on. While no
 * voice is alive, a chosen position waits in `startSample_` for the next Play.
 */
#include "platform/sound/SoundSource.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundBus.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundVoice.h"
#include "platform/sound/Spectrum.h"

namespace platform {

COMPONENT(SoundSource, sound, volume, pitch, loop, playAtStart, bus, inSpace, near, far)
COMPONENT(SoundListener)

namespace {

// Not owned: each listener adds itself when enabled and must be taken out when disabled, or
// Current() would give a dangling pointer.
std::vector<SoundListener*> listeners;

SoundVoice::Settings Settings(const SoundSource& source) {
    return {source.volume,
            source.pitch,
            source.loop,
            source.inSpace,
            source.near,
            source.far,
            source.inSpace > 0 ? source.GetObject().GetPosition() : vec3(0)};
}

}  // namespace

SoundSource::SoundSource() = default;
SoundSource::~SoundSource() {
    Stop();
}

void SoundSource::Start() {
    // A sound that was already started by a call to Play isn't begun again.
    if (playAtStart && !voice_) Play();
}
void SoundSource::OnDisable() {
    Stop();
}

void SoundSource::Play(float delay) {
    // Another sound or a delay means a new start, even while paused.
    if (IsPaused() && voice_->GetSound() == sound && delay <= 0) return Resume();
    Stop();
    if (!sound || !SoundOutput::Opening()) return;
    voice_ = std::make_shared<SoundVoice>(sound, SoundBus::Get(bus), Settings(*this), delay);
    // Used up here, so that a later Play begins at 0 again.
    if (startSample_ > 0) voice_->SetSample(float(std::exchange(startSample_, 0)));
    SoundOutput::Add(voice_);
}

void SoundSource::Stop() {
    // The output may still hold the voice until its next update, so it has to be ended and not
    // just dropped.
    if (voice_) voice_->Stop();
    voice_.reset();
}

void SoundSource::Pause() {
    if (voice_) voice_->Pause();
}
void SoundSource::Resume() {
    if (voice_) voice_->Resume();
}
bool SoundSource::IsPlaying() const {
    return voice_ && !voice_->HasEnded() && !voice_->IsPaused();
}
bool SoundSource::IsPaused() const {
    return voice_ && !voice_->HasEnded() && voice_->IsPaused();
}

int SoundSource::GetSample() const {
    // A voice that has ended may still be held here; its position no longer counts.
    return voice_ && !voice_->HasEnded() ? int(voice_->GetSample()) : startSample_;
}
void SoundSource::SetSample(int sample) {
    if (voice_ && !voice_->HasEnded())
        voice_->SetSample(float(sample));
    else
        startSample_ = sample;
}
float SoundSource::GetSeconds() const {
    return sound ? float(GetSample()) / float(sound->SampleRate()) : 0;
}
void SoundSource::SetSeconds(float seconds) {
    if (sound) SetSample(int(seconds * float(sound->SampleRate())));
}

void SoundSource::FadeTo(float wanted, float seconds, bool thenStop) {
    // Otherwise two fades would both write `volume`. The new one starts from the present value:
    // from 1 to 0.2, it is at 0.6 halfway.
    GetTweens().Stop(fade_);
    fade_ = GetTweens().Start(
        seconds, Ease::Linear,
        [this, from = volume, wanted](float t) { volume = from + (wanted - from) * t; },
        [this, thenStop] {
            if (thenStop) Stop();
        });
}

void SoundSource::LateUpdate() {
    // The bus isn't among the settings, so a new `bus` counts only from the next voice on.
    if (voice_) voice_->settings = Settings(*this);
}

void SoundSource::GetSpectrum(std::span<float> magnitudes) const {
    if (sound && IsPlaying())
        Spectrum::Measure(sound->Data(), GetSample(), OutputRate(), magnitudes);
    else
        std::ranges::fill(magnitudes, 0.f);
}
int SoundSource::OutputRate() {
    return SoundOutput::Rate();
}

void SoundSource::PlayOnce(std::shared_ptr<Sound> sound, float volume, float delay, std::string_view bus) {
    // Only the output keeps this voice, so it can't be paused or stopped from here.
    if (sound && SoundOutput::Opening())
        SoundOutput::Add(std::make_shared<SoundVoice>(sound, SoundBus::Get(bus),
                                                      SoundVoice::Settings{.volume = volume}, delay));
}

void SoundListener::OnEnable() {
    listeners.push_back(this);
}
void SoundListener::OnDisable() {
    std::erase(listeners, this);
}
SoundListener* SoundListener::Current() {
    // When the newest listener is disabled, the one enabled before it takes over.
    return listeners.empty() ? nullptr : listeners.back();
}

}  // namespace platform
