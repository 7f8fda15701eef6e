#include "ui/popups/UIGenericPopup.h"

#include "platform/input/Input.h"
#include "platform/input/Key.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIGenericPopup, StopsTime)

void UIGenericPopup::In(delegate_InFinished callback, delegate_Result result) {
    callbackIn = std::move(callback);
    callbackResult = std::move(result);
    GetObject().SetActive(true);
    isVisible = true;
    HasINAnimationEnded = false;
    StartRoutine(AllowCloseScreen());
    if (const Ref<Engine> engine = Engine::Get(); StopsTime && engine && !engine->game_paused)
        engine->pause();
    if (GamepadGUIController::instance) GamepadGUIController::instance->StartPanel(&GetObject());
    hasCalledOut = false;
}

void UIGenericPopup::Out(delegate_OutFinished callback) {
    callbackOut = std::move(callback);
    isVisible = false;
    hasCalledOut = true;
    const Ref<Engine> engine = Engine::Get();
    if (engine && engine->game_paused && UIController::instance && UIController::instance->canResumeTime())
        engine->resume();
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(&GetObject());
    if (callbackOut) callbackOut();
}

// Hiding the object runs OnDisable, which lets the kind of popup clean up.
void UIGenericPopup::OutSilent() {
    isVisible = false;
    if (GetObject().IsActiveSelf()) GetObject().SetActive(false);
}

void UIGenericPopup::OnDisable() {
    if (!hasCalledOut) Out({});
}

void UIGenericPopup::OnAnimationInEnded() {
    HasINAnimationEnded = true;
    if (callbackIn) callbackIn();
}

void UIGenericPopup::OnAnimationOutEnded() {
    OutSilent();
}

Routine UIGenericPopup::AllowCloseScreen() {
    co_await RealSeconds(.6);
    OnAnimationInEnded();
}

void UIGenericPopup::Update() {
    if (Input::WasPressed(Key::Escape)) OutSilent();
}
