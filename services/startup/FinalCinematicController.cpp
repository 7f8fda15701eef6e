#include "services/startup/FinalCinematicController.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/PlayerSoundManager.h"

COMPONENT(FinalCinematicController, cam, canvas, localization_credits, sound_manager)

void FinalCinematicController::OnAnimationFinished() {
    UNBUILT;
}
void FinalCinematicController::SkippedClicked() {
    UNBUILT;
}
void FinalCinematicController::PlaySoundTurbine() {
    UNBUILT;
}
void FinalCinematicController::PlaySoundRocket() {
    UNBUILT;
}
void FinalCinematicController::PlaySoundSpace() {
    UNBUILT;
}
void FinalCinematicController::PlaySoundVanish() {
    UNBUILT;
}
void FinalCinematicController::Start() {
    UNBUILT;
}
void FinalCinematicController::OnEnable() {
    UNBUILT;
}
void FinalCinematicController::OnDisable() {
    UNBUILT;
}
