// The voice of each animation: assets/sounds/voices.tsv. Who speaks decides how high it is.
#pragma once
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace platform {
class Sound;
}  // namespace platform

struct AudioParsed {
    std::string fullName;         // of the sound under assets/sounds/voices/
    bool isMainCharacter = true;  // else of whom it is done to
    float volume = 1;
    bool loop = false;
};

class AudioLoader {
public:
    struct Voice {
        std::shared_ptr<platform::Sound> clip;
        std::string key;  // one for each clip and pitch
        float volume = 1, pitch = 1;
        bool loop = false;
    };
    static const AudioLoader& instance();

    // The key of an animation's voice; empty if it has none.
    std::string findByAnimationName(std::string_view animationName, bool& isPassive) const;
    // Sex 1 is male, 2 female; voice 1 normal, 2 high, 3 low; role 1 acts, 2 is acted upon.
    std::optional<Voice> GiveMeVoiceClip(std::string_view nameClip, int currentSex, int currentVoice,
                                         int mainChar) const;

private:
    AudioLoader();
    std::map<std::string, std::vector<AudioParsed>, std::less<>> DictionaryAudios;  // by animation
};
