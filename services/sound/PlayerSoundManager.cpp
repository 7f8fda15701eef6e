#include "services/sound/PlayerSoundManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"
#include "services/sound/AudiosListScriptable.h"

COMPONENT(PlayerSoundManager, audiosList)

void PlayerSoundManager::playSound(std::string_view soundName) {
    UNBUILT;
}
void PlayerSoundManager::playSoundDelay(std::string_view soundName, float delay, bool force2d) {
    UNBUILT;
}
void PlayerSoundManager::playSoundRandom3(std::string_view soundname) {
    UNBUILT;
}
void PlayerSoundManager::stopSound(std::string_view soundName) {
    UNBUILT;
}
void PlayerSoundManager::StopAllSounds() {
    UNBUILT;
}
void PlayerSoundManager::playVoiceByAnimation(std::string_view animationName) {
    UNBUILT;
}
void PlayerSoundManager::playVoice(std::string_view name, std::string_view animationName, int _isMainChar) {
    UNBUILT;
}
void PlayerSoundManager::StopVoice(std::string_view animationName) {
    UNBUILT;
}
void PlayerSoundManager::Awake() {
    UNBUILT;
}
void PlayerSoundManager::Start() {
    UNBUILT;
}
platform::SoundSource& PlayerSoundManager::SourceOf(std::string_view name, std::string_view bus) {
    UNBUILT;
    static platform::SoundSource none;
    return none;
}
