#include "services/startup/IntroCinematicController.h"

#include "platform/core/Unbuilt.h"
#include "platform/film/Film.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(IntroCinematicController, cam, canvas, skipButton)

void IntroCinematicController::OnAnimationFinished() {
    UNBUILT;
}
void IntroCinematicController::SkippedClicked() {
    UNBUILT;
}
void IntroCinematicController::OnSkipButtonActivatorPressed() {
    UNBUILT;
}
void IntroCinematicController::OnEndReached(platform::Film& source) {
    UNBUILT;
}
void IntroCinematicController::Start() {
    UNBUILT;
}
void IntroCinematicController::OnEnable() {
    UNBUILT;
}
void IntroCinematicController::OnDisable() {
    UNBUILT;
}
