// Which voice belongs to which animation: assets/sounds/voices.tsv.
#pragma once
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"

namespace platform {
class Sound;
}  // namespace platform

struct AudioParsed {
    bool isMale = true, isMainCharacter = true, loop = false;
    int voiceType = 1;  // 1 normal, 2 high, 3 low
    std::string fullName, animName;
    float volume = 1;
};
class AudioLoader {
public:
    ENUM_IN_CLASS(ShowVoice, int, None, Normal, High, Low)
    static constexpr std::string_view normalPath = "Audio/Voices/Voces Normal/",
                                      highPath = "Audio/Voices/Voces High/",
                                      lowPath = "Audio/Voices/Voces Low/";
    static AudioLoader& instance();

    // The key of an animation's voice; empty if it has none.
    std::string findByAnimationName(std::string_view animationName, bool& isPassive) const;
    std::shared_ptr<platform::Sound> GiveMeVoiceClip(std::string_view nameClip, std::string& fullname,
                                                     float& volume, bool& loop, int currentSex,
                                                     int currentVoice, int mainChar) const;

private:
    AudioLoader();
    std::map<std::string, std::vector<AudioParsed>, std::less<>> DictionaryAudios;
};
