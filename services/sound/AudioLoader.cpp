#include "services/sound/AudioLoader.h"

#include "platform/core/Unbuilt.h"
#include "platform/sound/Sound.h"

AudioLoader& AudioLoader::instance() {
    UNBUILT;
    static AudioLoader none;
    return none;
}
std::string AudioLoader::findByAnimationName(std::string_view animationName, bool& isPassive) const {
    return UNBUILT;
}
std::shared_ptr<platform::Sound> AudioLoader::GiveMeVoiceClip(std::string_view nameClip,
                                                              std::string& fullname, float& volume,
                                                              bool& loop, int currentSex, int currentVoice,
                                                              int mainChar) const {
    return UNBUILT;
}
AudioLoader::AudioLoader() {}
