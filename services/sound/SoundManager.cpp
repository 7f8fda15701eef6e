#include "services/sound/SoundManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"

COMPONENT(SoundManager)

std::string SoundManager::currentMusic;

SoundManager* SoundManager::instance() {
    return UNBUILT;
}
void SoundManager::playSound(std::string_view name, float delay) {
    UNBUILT;
}
void SoundManager::playSound(std::string_view name, platform::vec3 pos, float delay) {
    UNBUILT;
}
void SoundManager::setCurrentMusic(std::string_view music_name) {
    UNBUILT;
}
void SoundManager::playMusic() {
    UNBUILT;
}
void SoundManager::stopMusic() {
    UNBUILT;
}
bool SoundManager::isMusicPlaying() {
    return UNBUILT;
}
void SoundManager::disableMusic() {
    UNBUILT;
}
void SoundManager::enableMusic() {
    UNBUILT;
}
void SoundManager::disableSound() {
    UNBUILT;
}
void SoundManager::enableSound() {
    UNBUILT;
}
void SoundManager::setSoundVolume(float v) {
    UNBUILT;
}
void SoundManager::setMusicVolume(float v) {
    UNBUILT;
}
void SoundManager::setGeneralVolume(float v) {
    UNBUILT;
}
float SoundManager::getSoundVolume() {
    return UNBUILT;
}
float SoundManager::getMusicVolume() {
    return UNBUILT;
}
float SoundManager::getGeneralVolume() {
    return UNBUILT;
}
bool SoundManager::getSoundEnabled() {
    return UNBUILT;
}
bool SoundManager::getMusicEnabled() {
    return UNBUILT;
}
void SoundManager::SetSoundEffects(std::shared_ptr<AudiosListScriptable> audios) {
    UNBUILT;
}
void SoundManager::SetMusicAudio(std::shared_ptr<AudiosListScriptable> audios) {
    UNBUILT;
}
void SoundManager::ChangeMusicScene(std::string_view scene) {
    UNBUILT;
}
void SoundManager::saveState() {
    UNBUILT;
}
void SoundManager::loadState() {
    UNBUILT;
}
void SoundManager::Awake() {
    UNBUILT;
}
void SoundManager::Start() {
    UNBUILT;
}
void SoundManager::SwitchMusic(std::string_view music_name) {
    UNBUILT;
}
void SoundManager::PlayCurrent() {
    UNBUILT;
}
