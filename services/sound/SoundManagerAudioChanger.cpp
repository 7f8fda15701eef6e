#include "services/sound/SoundManagerAudioChanger.h"

#include "platform/scene/ComponentType.h"
#include "services/sound/AudiosListScriptable.h"
#include "services/sound/SoundManager.h"

COMPONENT(SoundManagerAudioChanger, soundEffects, musicAudio)

void SoundManagerAudioChanger::Start() {
    SoundManager* const manager = SoundManager::instance();
    if (manager && soundEffects) manager->SetSoundEffects(soundEffects);
    if (manager && musicAudio) manager->SetMusicAudio(musicAudio);
}
