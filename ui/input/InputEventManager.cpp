#include "ui/input/InputEventManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"

COMPONENT(InputEventManager)

platform::Ref<InputEventManager> InputEventManager::instance;
bool InputEventManager::IsGamePadControlled{};
GamepadPlatformType InputEventManager::currentPlatformType{};
bool InputEventManager::blockInput{};
InputEventManager::Direction InputEventManager::OnCameraMove{};
InputEventManager::Direction InputEventManager::OnCameraRotate{};
platform::Event<float> InputEventManager::OnCameraZoom;
InputEventManager::Event InputEventManager::OnCameraCenter{};
InputEventManager::Event InputEventManager::OnSpeedToggle{};
InputEventManager::Event InputEventManager::OnSpeedPauseToggle{};
platform::Event<int> InputEventManager::OnSpeedChange;
InputEventManager::Event InputEventManager::OnMouseMove{};
InputEventManager::Event InputEventManager::OnMouseIsStop{};
InputEventManager::Direction InputEventManager::OnGamepadMove{};
InputEventManager::Event InputEventManager::OnHUDMenu{};
InputEventManager::Event InputEventManager::OnStart{};
InputEventManager::Event InputEventManager::OnShowControlsInfo{};
InputEventManager::Event InputEventManager::OnShowMobilePhone{};
InputEventManager::Event InputEventManager::OnFocusActions{};
InputEventManager::Event InputEventManager::OnFocusVideos{};
platform::Event<HUDOptions> InputEventManager::OnHUDOption;
InputEventManager::Event InputEventManager::OnPlayerToggle{};
platform::Event<int> InputEventManager::OnPlayerChange;
InputEventManager::Event InputEventManager::OnOK{};
InputEventManager::Event InputEventManager::OnOKAll{};
InputEventManager::Event InputEventManager::OnCancel{};
InputEventManager::Event InputEventManager::OnAlt1{};
InputEventManager::Event InputEventManager::OnAlt2{};
InputEventManager::Event InputEventManager::OnTabLeft{};
InputEventManager::Event InputEventManager::OnTabRight{};
InputEventManager::Event InputEventManager::OnContinuosTabRight{};
InputEventManager::Event InputEventManager::OnSkip{};
InputEventManager::Event InputEventManager::OnAnyButton{};
InputEventManager::Event InputEventManager::OnCancelContextual{};
InputEventManager::HalfAxes InputEventManager::OnNavigate{};
InputEventManager::HalfAxes InputEventManager::OnNavigateUI{};
InputEventManager::HalfAxes InputEventManager::OnNavigateUINoRetard{};
InputEventManager::HalfAxes InputEventManager::OnNavigateMinigame{};
InputEventManager::Event InputEventManager::OnPressMinigame{};
InputEventManager::Event InputEventManager::OnPressMinigameRight{};
InputEventManager::Event InputEventManager::OnReleaseMinigame{};
InputEventManager::Event InputEventManager::OnAction{};
InputEventManager::Event InputEventManager::OnActionPressed{};
InputEventManager::Event InputEventManager::OnDebug10{};
InputEventManager::Event InputEventManager::OnDebug11{};
InputEventManager::Event InputEventManager::OnDebug12{};
InputEventManager::Event InputEventManager::OnGamepadDisconected{};
InputEventManager::Event InputEventManager::OnGamepadReconnected{};

void InputEventManager::SetCameraMoveOffset(float x, float y) {
    UNBUILT;
}
void InputEventManager::ChangeGamepadControl(bool newState, bool save) {
    UNBUILT;
}
bool InputEventManager::HasGamepadAvailable() {
    return UNBUILT;
}
void InputEventManager::ConfigureInputFirstExecution() {
    UNBUILT;
}
void InputEventManager::SetControlFirstTime() {
    UNBUILT;
}
bool InputEventManager::IsControlSetFirstTime() {
    return UNBUILT;
}
GamepadPlatformType InputEventManager::GetGamepadPlatformType() {
    return UNBUILT;
}
std::string InputEventManager::GetFirstActiveJoystickName() {
    return UNBUILT;
}
bool InputEventManager::isMovingJoystick() const {
    return UNBUILT;
}
void InputEventManager::ShowAlert(std::string_view text, bool hasbutton, std::function<void()> accept) {
    UNBUILT;
}
void InputEventManager::HideAlert() {
    UNBUILT;
}
bool InputEventManager::GetAltKey() const {
    return UNBUILT;
}
void InputEventManager::SendInputEvent(EInputEvent event) {
    UNBUILT;
}
void InputEventManager::Awake() {
    UNBUILT;
}
void InputEventManager::Update() {
    UNBUILT;
}
