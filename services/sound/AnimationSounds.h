// Plays the sounds that are marked in the animations of its object, at its place.
//     state step
//         event 0.5 Sound step          assets/sounds/step.sound
#pragma once
#include <map>
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class SoundSource;
}

class AnimationSounds : public platform::Component {
public:
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

private:
    std::map<std::string, platform::Ref<platform::SoundSource>, std::less<>> sources_;  // one for each sound
};
