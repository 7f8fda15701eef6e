// A scene with sounds or music of its own.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

class AudiosListScriptable;

class SoundManagerAudioChanger : public platform::Component {
public:
    std::shared_ptr<AudiosListScriptable> soundEffects, musicAudio;
    void Start() override;
};
