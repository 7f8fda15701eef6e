// The person in the menu's room.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Animator;
}  // namespace platform
class PlayerCustomizer;

class UICharMainMenu : public platform::Component {
public:
    platform::Ref<platform::Animator> anim;
    platform::Ref<PlayerCustomizer> customizer;
    void Start() override;
};
