/*
 * Makes a bus at the first request for its name and multiplies gains up the chain to Master.
 */
#include "platform/sound/SoundBus.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <vector>

namespace platform {

SoundBus& SoundBus::Get(std::string_view name) {
    static SoundBus master("Master", nullptr);
    // Held by pointer, so that references given out earlier stay valid when the vector grows.
    static std::vector<std::unique_ptr<SoundBus>> others;
    if (name.empty() || name == master.name) return master;
    for (const auto& bus : others)
        if (bus->name == name) return *bus;
    return *others.emplace_back(std::make_unique<SoundBus>(std::string(name), &master));
}

void SoundBus::SetDecibels(float decibels) {
    decibels_ = std::clamp(decibels, -80.f, 20.f);
    // -20 gives 0.1; -80 gives exactly 0 instead of 0.0001.
    gain_ = decibels_ <= -80 ? 0 : std::pow(10.f, decibels_ / 20);
}

float SoundBus::Gain() const {
    return above_ ? gain_ * above_->Gain() : gain_;
}

}  // namespace platform
