// Gives a character the voice of the animation that it plays.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class AudioVoiceBehaviours : public platform::Component {
public:
    void Update() override;
    void OnDisable() override;

private:
    std::string playingClip;
};
