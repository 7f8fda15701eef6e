// The sounds and the voice of one character, place or game. Each sound has a source of its own that is used
// again.
//     <PlayerSoundManager audiosList="sounds/lists/people"/>
#pragma once
#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SoundSource;
}  // namespace platform
class AudiosListScriptable;

class PlayerSoundManager : public platform::Component {
public:
    static constexpr float acrossARoom = 6;  // metres; so far a sound is as loud as beside it

    std::shared_ptr<AudiosListScriptable> audiosList;

    void playSound(std::string_view soundName);
    void playSoundDelay(std::string_view soundName, float delay, bool force2d);
    void stopSound(std::string_view soundName);
    void StopAllSounds();
    void playVoiceByAnimation(std::string_view animationName);
    void playVoice(std::string_view name, std::string_view animationName,
                   int _isMainChar);                 // 1 acts, 2 is acted upon
    void StopVoice(std::string_view animationName);  // empty: the last one

    void Start() override;

private:
    platform::SoundSource& SourceOf(std::string_view name);
    void Stop(std::string_view name);
    std::map<std::string, platform::Ref<platform::SoundSource>, std::less<>> audioSourcePool;
    std::map<std::string, std::string, std::less<>> animVoiceRelations;
    std::string lastPlayedClip;
};
