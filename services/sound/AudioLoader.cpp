/*
 * Reads the table of voices once, at the first call of instance(), and tells which sound, volume
 * and pitch belong to an animation and its speaker. findByAnimationName() turns the name of an
 * animation into a key of DictionaryAudios, and GiveMeVoiceClip() looks up such a key.
 */
#include "services/sound/AudioLoader.h"

#include "platform/core/Log.h"
#include "platform/resources/Resources.h"
#include "platform/sound/Sound.h"
#include "services/texts/TsvParser.h"

using namespace platform;

const AudioLoader& AudioLoader::instance() {
    static const AudioLoader table;
    return table;
}

AudioLoader::AudioLoader() {
    int line = 0;
    for (const TsvParser::Row& row : TsvParser(Resources::Text("sounds/voices")).Rows()) {
        // The first row and rows without an animation are skipped, but still count for the number
        // in the error message.
        if (++line == 1 || row[0].empty()) continue;
        // The size is checked before the fourth cell is read. A row that is too short or has no
        // number there is logged and left out.
        const std::optional<double> volume = row.size() > 4 ? ToNumber(row[3]) : std::nullopt;
        if (volume)
            DictionaryAudios[row[0]].push_back({row[1], row[2] != "2", float(*volume), row[4] == "1"});
        else
            LogError("assets/sounds/voices.tsv:", line,
                     ": a line holds an animation, a sound, 1 or 2, a volume and 0 or 1");
    }
}

std::string AudioLoader::findByAnimationName(std::string_view animationName, bool& isPassive) const {
    // This only ever sets isPassive to true, so the caller has to start with false.
    for (const std::string_view mark : {"pasive", "passive", "Pasive", "Passive"})
        isPassive = isPassive || animationName.find(mark) != std::string_view::npos;
    // "anim_wave_passive_fem" becomes "wave", which is returned only if the table has it.
    std::string name(animationName);
    for (const std::string_view part :
         {"anim_", "_active", "_pasive", "_passive", "_Active", "_Pasive", "_Passive", "_fem", "_masc"})
        name = Replace(std::move(name), part, "");
    return DictionaryAudios.contains(name) ? name : std::string();
}

std::optional<AudioLoader::Voice> AudioLoader::GiveMeVoiceClip(std::string_view nameClip, int currentSex,
                                                               int currentVoice, int mainChar) const {
    const auto entries = DictionaryAudios.find(nameClip);
    if (entries == DictionaryAudios.end()) return {};
    for (const AudioParsed& entry : entries->second) {
        // The first entry for the role wins; every role but 1 takes the entries that aren't for
        // the main character.
        if (entry.isMainCharacter != (mainChar == 1)) continue;
        // The factors multiply: sex 2 with voice 3 gives 1.5 * 0.88 = 1.32.
        const float pitch = (currentSex == 2 ? 1.5f : 1) * (currentVoice == 2   ? 1.14f
                                                            : currentVoice == 3 ? .88f
                                                                                : 1);
        return Voice{Sound::Load(Join("sounds/voices/", entry.fullName)),
                     Join(entry.fullName, "_", currentSex, "_", currentVoice), entry.volume, pitch,
                     entry.loop};
    }
    return {};
}
