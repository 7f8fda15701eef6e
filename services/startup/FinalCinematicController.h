// The last film, with everybody who translated the game. The third press skips it.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Label;
class SceneObject;
}  // namespace platform

class FinalCinematicController : public platform::Component {
public:
    platform::Ref<platform::Camera> cam;
    platform::Ref<platform::SceneObject> canvas;
    platform::Ref<platform::Label> localization_credits;
    void OnAnimationFinished();
    void SkippedClicked();
    void Start() override;
    void OnEnable() override;

private:
    int numclicks = 0;
    bool launched = false;
    platform::Subscription ended_;
};
