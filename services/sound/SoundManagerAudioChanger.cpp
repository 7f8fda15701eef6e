#include "services/sound/SoundManagerAudioChanger.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "services/sound/AudiosListScriptable.h"

COMPONENT(SoundManagerAudioChanger, soundEffects, musicAudio)

void SoundManagerAudioChanger::Start() {
    UNBUILT;
}
