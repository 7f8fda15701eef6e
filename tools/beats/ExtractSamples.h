// What the playing song sounds like now, in eight bands from low to high.
#pragma once
#include <array>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class ExtractSamples : public platform::Component {
public:
    static platform::Ref<ExtractSamples> instance;
    static std::array<float, 512> _samples;
    static std::array<float, 8> _freqBand, _bandBuffer;  // as it is; falling slowly

    void GetSpectrumAudioSource();
    void MakeFrequencyBands();
    void BandBuffer();

    bool useBuffer = false;

    void Awake() override;
    void Start() override;
    void Update() override;
};
