// Somebody whom the player met at an event.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Control;
class Label;
class Portrait;
}  // namespace platform
class VidstarController;

class UICompleteEventFriendBox : public platform::Component {
public:
    void Fill(std::int64_t vidstar_id);
    void ButtonClick();  // their profile
    void Awake() override;

    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageAvatar;
    platform::Ref<platform::Label> labelName, labelLevel;
};
