#include "services/sound/PlaySoundInstrument.h"

#include <array>

#include "platform/core/Text.h"
#include "services/sound/PlayerSoundManager.h"

namespace {

// The sound of each instrument, by its number. Into a microphone, somebody sings.
constexpr std::array<std::string_view, 31> names{"",
                                                 "voice",
                                                 "voice",
                                                 "voice",
                                                 "ukelele",
                                                 "guitar",
                                                 "guitar_electric",
                                                 "guitar_hard",
                                                 "guitar_electric",
                                                 "piano",
                                                 "piano",
                                                 "piano_hard",
                                                 "synth",
                                                 "synth",
                                                 "dj",
                                                 "dj_hard",
                                                 "bajo",
                                                 "bajo_hard",
                                                 "bajo_hard",
                                                 "harmonica",
                                                 "trumpet",
                                                 "trumpet",
                                                 "sax",
                                                 "sax",
                                                 "violin",
                                                 "violin",
                                                 "violin",
                                                 "jambe",
                                                 "jambe",
                                                 "drums",
                                                 "drums"};

std::string SoundOf(Instrument instrument) {
    const std::size_t number = std::size_t(instrument);
    return number < names.size() && !names[number].empty() ? platform::Join("instrument_", names[number])
                                                           : std::string();
}

}  // namespace

void PlaySoundInstrument::PlayInstrument(PlayerSoundManager* sm, Instrument inst) {
    if (const std::string sound = SoundOf(inst); sm && !sound.empty()) sm->playSoundDelay(sound, 1.8f, false);
}
void PlaySoundInstrument::StopInstrument(PlayerSoundManager* sm, Instrument inst) {
    if (const std::string sound = SoundOf(inst); sm && !sound.empty()) sm->stopSound(sound);
}
