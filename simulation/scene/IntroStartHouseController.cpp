#include "simulation/scene/IntroStartHouseController.h"

#include "characters/camera/CameraControllers.h"
#include "platform/animation/Animator.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

COMPONENT(IntroStartHouseController, daylight)

static platform::Ref<IntroStartHouseController> playing;  // null after its scene was closed

void IntroStartHouseController::Awake() {
    animator = GetObject().GetComponent<platform::Animator>();
    if (animator) animator->SetEnabled(false);
    mycamera = GetObject().FindComponent<platform::Camera>();
    if (mycamera) mycamera->GetObject().SetActive(false);
    roof = GetObject().Find("Roof");
}

void IntroStartHouseController::StartAnimation() {
    if (!animator || !mycamera) return OnAnimationEnd();
    if (daylight) daylight->SetActive(false);
    mycamera->GetObject().SetActive(true);
    if (roof) roof->SetActive(true);
    animator->SetEnabled(true);
    animator->Play("intro");
    playing = this;
}

void IntroStartHouseController::OnAnimationEnd() {
    if (daylight) daylight->SetActive(true);
    if (Game::instance && Game::instance->cameras)
        if (auto& main = Game::instance->cameras->mainCamera) main->SetEnabled(true);
    playing = nullptr;
    if (Game::instance) Game::instance->CheckChangeFloorEvent();  // hides floors that the intro has shown
    ended.Raise();
    GetObject().Destroy();
}

bool IntroStartHouseController::IsAnyPlaying() {
    return bool(playing);
}

const platform::Camera* IntroStartHouseController::ViewIntoHouse() {
    return playing && playing->roof && !playing->roof->IsActive() ? playing->mycamera.Get() : nullptr;
}

void IntroStartHouseController::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "OnAnimationEnd") OnAnimationEnd();
}
