// What the playing song sounds like now, in eight bands from low to high.
#pragma once
#include <array>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class ProgressBar;
class SoundSource;
}  // namespace platform

class ExtractSamples : public platform::Component {
public:
    static platform::Ref<ExtractSamples> instance;
    static constexpr int bands = 8;
    static std::array<float, 512> _samples;
    static std::array<float, bands> _freqBand, _bandBuffer;  // as it is; falling slowly

    void GetSpectrumAudioSource();
    void MakeFrequencyBands();
    void BandBuffer();
    void MarkBand(int band);

    bool useBuffer = false;

    // ---- Set by its template.
    platform::Ref<platform::SoundSource> _audioSource;
    std::vector<platform::Ref<platform::Label>> labels;      // one for each band
    std::vector<platform::Ref<platform::ProgressBar>> bars;  // as well

    void Awake() override;
    void Update() override;

private:
    std::array<float, bands> _bufferDecrease{}, _max{}, _min;
};
