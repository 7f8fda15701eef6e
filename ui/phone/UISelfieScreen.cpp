#include "ui/phone/UISelfieScreen.h"

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Key.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT_FROM(UISelfieScreen, UIWindowScreen, shutter)

static constexpr float keyTurns = 40, pixelTurns = .1f;  // degrees per second; degrees per pixel

void UISelfieScreen::Awake() {
    Listen(shutter->clicked, [this] { OnTakePhoto(); });
}

void UISelfieScreen::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    UIController::instance->uiGame->EnableHUD(false);
    BeginAt(*shutter);
}

void UISelfieScreen::Out(delegate_OutFinished callback) {
    if (!IsShown()) return UIWindowScreen::Out(std::move(callback));
    UIController::instance->uiGame->EnableHUD(true);
    UIWindowScreen::Out(std::move(callback));
    if (SelfieCamera::instance->IsActive()) SelfieCamera::instance->DeactivateSelfie();
}

void UISelfieScreen::Update() {
    if (!SelfieCamera::instance->IsActive()) return Out({});
    const vec2 pushed = vec2(Input::IsHeld(Key::Right) - Input::IsHeld(Key::Left),
                             Input::IsHeld(Key::Up) - Input::IsHeld(Key::Down)) +
                        vec2(Input::Value(PadAxis::LeftX), Input::Value(PadAxis::LeftY));
    const vec2 turn = pushed * keyTurns / SelfieCamera::rotateSensitivity;
    if (turn != vec2(0)) SelfieCamera::instance->CameraRotate(turn.x, turn.y);
}

// In town, time passes: the end of the evening closes this screen, and its popup stops the clock.
bool UISelfieScreen::WaitsForPlayer() const {
    return Loader::IsInHouse();
}

void UISelfieScreen::OnBeginDrag(PointerEvent& event) {
    event.used = true;
}

void UISelfieScreen::OnDrag(PointerEvent& event) {
    if (Time::RealDelta() <= 0) return;
    const vec2 turn = event.movement * pixelTurns / (SelfieCamera::rotateSensitivity * Time::RealDelta());
    SelfieCamera::instance->CameraRotate(-turn.x, turn.y);
}

void UISelfieScreen::OnTakePhoto() {
    if (Game::instance->IsPartyOn())
        Engine::Get()->eventController->AddRelationAction(EFriendActions::PostPhoto);
    SelfieCamera::instance->TakePhoto();
    SoundManager::playSound("selfie");
}
