// The person in the menu's room, who looks different each time.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Animator;
class SceneObject;
}  // namespace platform
class PlayerCustomizer;

class UICharMainMenu : public platform::Component {
public:
    platform::Ref<platform::Animator> anim;
    platform::Ref<PlayerCustomizer> customizer;
    std::string does = "anim_sit_idle";
    platform::Ref<platform::SceneObject> holds;  // in the right hand; may be none
    void Start() override;
};
