// Volumes for groups of sounds. Everything runs through "Master"; below it are "Music", "FX" and
// "Voices", and whatever other name is asked for.
//     SoundBus::Get("Music").SetDecibels(-12);
#pragma once
#include <string>
#include <string_view>

namespace platform {

class SoundBus {
public:
    static SoundBus& Get(std::string_view name);  // empty is "Master"; one that is new hangs below it

    void SetDecibels(float decibels);  // 0 is full, -80 and less is silence
    float GetDecibels() const { return decibels_; }
    float Gain() const;  // 0 to 1, with the buses above
    const std::string name;

    explicit SoundBus(std::string busName, SoundBus* above) : name(std::move(busName)), above_(above) {}

private:
    SoundBus* above_;
    float decibels_ = 0, gain_ = 1;
};

}  // namespace platform
