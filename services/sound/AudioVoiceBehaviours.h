// Gives a character the voice of the animation that it plays.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Animator;
}  // namespace platform
class PlayerSoundManager;

class AudioVoiceBehaviours : public platform::Component {
public:
    void Start() override;
    void Update() override;
    void OnDisable() override;

private:
    void Hush();
    platform::Ref<platform::Animator> body_;
    platform::Ref<PlayerSoundManager> sounds_;
    std::string playingClip, lastState_;
};
