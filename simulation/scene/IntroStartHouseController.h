// Shows a new house when the player has just moved in.
#pragma once
#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class Camera;
class SceneObject;
}  // namespace platform

class IntroStartHouseController : public platform::Component {
public:
    void Awake() override;
    void StartAnimation();
    void OnAnimationEnd();
    static bool IsAnyPlaying();  // popups and the HUD wait for its end, and all floors are shown
    // Through which one looks into the house; none before its roof is off.
    static const platform::Camera* ViewIntoHouse();
    static inline platform::Event<> ended;
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    platform::Ref<platform::Animator> animator;
    platform::Ref<platform::Camera> mycamera;
    platform::Ref<platform::SceneObject> roof;      // its child
    platform::Ref<platform::SceneObject> daylight;  // for an open house: it would burn out the closed one
};
