#include "tools/beats/ExtractSamples.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ExtractSamples)

platform::Ref<ExtractSamples> ExtractSamples::instance;
std::array<float, 512> ExtractSamples::_samples;
std::array<float, 8> ExtractSamples::_freqBand;
std::array<float, 8> ExtractSamples::_bandBuffer;

void ExtractSamples::GetSpectrumAudioSource() {
    UNBUILT;
}
void ExtractSamples::MakeFrequencyBands() {
    UNBUILT;
}
void ExtractSamples::BandBuffer() {
    UNBUILT;
}
void ExtractSamples::Awake() {
    UNBUILT;
}
void ExtractSamples::Start() {
    UNBUILT;
}
void ExtractSamples::Update() {
    UNBUILT;
}
