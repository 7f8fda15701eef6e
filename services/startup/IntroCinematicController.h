// The film of a new game. The first press shows how to skip it, the next one skips.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Film;
class SceneObject;
}  // namespace platform

class IntroCinematicController : public platform::Component {
public:
    platform::Ref<platform::Camera> cam;
    platform::Ref<platform::SceneObject> canvas, skipButton, skipHint;
    void OnAnimationFinished();
    void SkippedClicked();
    void OnSkipButtonActivatorPressed();
    void OnEndReached();
    void Start() override;
    void OnEnable() override;

private:
    platform::Ref<platform::Film> videoImage;
    platform::Subscription ended_;
    bool isOver_ = false;
};
