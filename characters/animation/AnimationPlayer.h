// Plays a state when its scene begins.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Animator;
}  // namespace platform

class AnimationPlayer : public platform::Component {
public:
    std::string animToPlay;
    platform::Ref<platform::Animator> anim;  // none: its own
    void Start() override;
};
