#include "simulation/engine/IntroStartHouseController.h"

#include "characters/camera/CameraControllers.h"
#include "platform/animation/Animator.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Game.h"

COMPONENT(IntroStartHouseController)

void IntroStartHouseController::Awake() {
    animator = GetObject().GetComponent<platform::Animator>();
    if (animator) animator->SetEnabled(false);
    mycamera = GetObject().FindComponent<platform::Camera>();
    if (mycamera) mycamera->GetObject().SetActive(false);
}

void IntroStartHouseController::StartAnimation() {
    if (!animator || !mycamera) return OnAnimationEnd();
    mycamera->GetObject().SetActive(true);
    animator->SetEnabled(true);
    animator->Play("intro");
}

void IntroStartHouseController::OnAnimationEnd() {
    if (Game::instance && Game::instance->cameras)
        if (auto& main = Game::instance->cameras->mainCamera) main->SetEnabled(true);
    if (animator) animator->SetEnabled(false);
    if (Game::instance) Game::instance->CheckChangeFloorEvent();  // it has shown all floors
    GetObject().Destroy();
}

bool IntroStartHouseController::IsPlaying() const {
    return animator && animator->IsEnabled();
}

void IntroStartHouseController::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "OnAnimationEnd") OnAnimationEnd();
}
