// What somebody said at an event.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/stories/EventController.h"

namespace platform {
class Control;
class Label;
class Portrait;
}  // namespace platform
class VidstarController;

class UICompleteEventComment : public platform::Component {
public:
    void Fill(const EventController::MessageData& heard);
    void ButtonClick();  // their profile
    void Awake() override;

    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Label> comment, user;
    platform::Ref<platform::Portrait> photo;
    platform::Ref<platform::Control> button;
};
