#include "tools/beats/ExtractSamples.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"

using namespace platform;

COMPONENT(ExtractSamples, useBuffer, _audioSource, labels, bars)

Ref<ExtractSamples> ExtractSamples::instance;
std::array<float, 512> ExtractSamples::_samples;
std::array<float, ExtractSamples::bands> ExtractSamples::_freqBand, ExtractSamples::_bandBuffer;

void ExtractSamples::Awake() {
    instance = this;
    _min.fill(1000);
    _freqBand = _bandBuffer = {};
}

void ExtractSamples::GetSpectrumAudioSource() {
    _audioSource->GetSpectrum(_samples);
}

// Each band is twice as wide as the one before, except the last one, which takes all samples that are left.
void ExtractSamples::MakeFrequencyBands() {
    std::size_t bin = 0;
    for (std::size_t band = 0; band < bands; ++band) {
        const std::size_t end = band + 1 == bands ? _samples.size() : bin + (2u << band);
        float sum = 0;
        for (; bin < end; ++bin) sum += _samples[bin] * float(bin + 1);
        _freqBand[band] = sum / float(bin) * 10;
    }
}

void ExtractSamples::BandBuffer() {
    for (std::size_t i = 0; i < bands; ++i) {
        if (_freqBand[i] > _bandBuffer[i]) {
            _bandBuffer[i] = _freqBand[i];
            _bufferDecrease[i] = .005f;
        }
        if (_freqBand[i] < _bandBuffer[i]) {
            _bandBuffer[i] -= _bufferDecrease[i];
            _bufferDecrease[i] *= 1.2f;
        }
        _max[i] = std::max(_max[i], _freqBand[i]);
        _min[i] = std::min(_min[i], _freqBand[i]);
    }
}

void ExtractSamples::Update() {
    constexpr float fullBar = 5;
    GetSpectrumAudioSource();
    MakeFrequencyBands();
    BandBuffer();
    for (std::size_t i = 0; i < bands; ++i) {
        const float shown = (useBuffer ? _bandBuffer : _freqBand)[i];
        labels[i]->text = Join("Ch.<size=20>", i, "</size>\n\n<color=red>", Fixed(_max[i], 2), "</color>\n",
                               Fixed(shown, 2), "\n<color=good>", Fixed(_min[i], 2), "</color>");
        bars[i]->value = std::min(shown / fullBar, 1.f);
    }
}

void ExtractSamples::MarkBand(int band) {
    for (int i = 0; i < bands; ++i) bars[std::size_t(i)]->fill = i == band ? Style::sun : Style::accent;
}
