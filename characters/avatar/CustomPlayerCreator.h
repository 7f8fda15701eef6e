// Shows somebody in a scene that has no game, as a preview.
#pragma once
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Animator;
}  // namespace platform
class AvatarData;
class PlayerCustomizer;

class CustomPlayerCreator : public platform::Component {
public:
    platform::Ref<PlayerCustomizer> customizer;
    platform::Ref<platform::Animator> anim;
    std::string animation_start;
    std::string data =
        "0#694,44,744,54,68,71,86,90,91,102,104,120,123,144,157";  // see CustomizerDAO::ReadAvatar
    std::shared_ptr<AvatarData> avatar;

    void Start() override;
};
