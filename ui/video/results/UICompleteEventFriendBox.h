// Somebody with whom the player spent time at an event, and what grew there.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/stories/EventController.h"

namespace platform {
class Control;
class Label;
class Portrait;
}  // namespace platform
class VidstarController;

class UICompleteEventFriendBox : public platform::Component {
public:
    void Fill(const EventController::Company& one);
    void ButtonClick();  // their profile
    void Awake() override;

    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageAvatar;
    platform::Ref<platform::Label> labelName, labelLevel;
};
