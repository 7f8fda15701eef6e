#include "ui/input/InputEventManager.h"

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/input/Key.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/KeyHint.h"
#include "platform/ui/widgets/Popup.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputInterfaceDefault.h"

using namespace platform;
using PadKey = InputInterface::InputButton;
using Axis = InputInterface::InputAxis;
using Mouse = Input::MouseButton;

COMPONENT(InputEventManager)

Ref<InputEventManager> InputEventManager::instance;
bool InputEventManager::IsGamePadControlled = false, InputEventManager::blockInput = false;
GamepadPlatformType InputEventManager::currentPlatformType = GamepadPlatformType::None;

InputEventManager::Direction InputEventManager::OnCameraMove, InputEventManager::OnCameraRotate,
    InputEventManager::OnGamepadMove;
Event<float> InputEventManager::OnCameraZoom;
Event<int> InputEventManager::OnSpeedChange, InputEventManager::OnPlayerChange;
Event<HUDOptions> InputEventManager::OnHUDOption;
InputEventManager::HalfAxes InputEventManager::OnNavigate, InputEventManager::OnNavigateUI,
    InputEventManager::OnNavigateUINoRetard, InputEventManager::OnNavigateMinigame;
InputEventManager::Event InputEventManager::OnCameraCenter, InputEventManager::OnSpeedToggle,
    InputEventManager::OnSpeedPauseToggle, InputEventManager::OnMouseMove, InputEventManager::OnMouseIsStop,
    InputEventManager::OnHUDMenu, InputEventManager::OnStart, InputEventManager::OnShowControlsInfo,
    InputEventManager::OnShowMobilePhone, InputEventManager::OnFocusActions, InputEventManager::OnFocusVideos,
    InputEventManager::OnFocusNews, InputEventManager::OnPlayerToggle, InputEventManager::OnOK,
    InputEventManager::OnOKAll, InputEventManager::OnCancel, InputEventManager::OnAlt1,
    InputEventManager::OnAlt2, InputEventManager::OnTabLeft, InputEventManager::OnTabRight,
    InputEventManager::OnContinuosTabRight, InputEventManager::OnSkip, InputEventManager::OnAnyButton,
    InputEventManager::OnCancelContextual, InputEventManager::OnPressMinigame,
    InputEventManager::OnPressMinigameRight, InputEventManager::OnReleaseMinigame,
    InputEventManager::OnAction, InputEventManager::OnActionPressed, InputEventManager::OnDebug10,
    InputEventManager::OnDebug11, InputEventManager::OnDebug12, InputEventManager::OnGamepadDisconected,
    InputEventManager::OnGamepadReconnected;

// "Right button" has the text `key_name_right_button`. Names that are the same everywhere, as F1, have none.
static std::string NameOfKey(std::string_view name) {
    const std::string text = Join("key_name_", Replace(Lower(name), " ", "_"));
    return LocaleManager::existsLiteral(text) ? LocaleManager::getLiteral(text) : std::string(name);
}

void InputEventManager::Awake() {
    if (instance) return GetObject().Destroy();
    instance = this;
    KeyHint::TranslateNames(NameOfKey);
    input = std::make_unique<InputInterfaceDefault>();
    input->Initialize(
        [this] {
            LogInfo("GamepadDisconnected");
            if (!IsGamePadControlled) return;
            if (Game::instance && Game::instance->GetEngine() && UIController::instance)
                UIController::instance->ShowPause();
            // Let the player close the message, because the keyboard still works.
            ShowAlert(LocaleManager::getLiteral("_gamepad_disconected_error_message"), true, {});
            OnGamepadDisconected.Raise();
        },
        [this] {
            HideAlert();
            OnGamepadReconnected.Raise();
        });
}

void InputEventManager::Update() {
    if (blockInput || (UILoading::Exists() && UILoading::instance().IsShowing())) return;
    input->UpdateState();
    for (const EnumMember& event : AllOf<EInputEvent>()) SendInputEvent(EInputEvent(event.value));
    if (IsGamePadControlled && Input::IsCursorShown()) Input::ShowCursor(false);
}

// ---- The events of each frame. While the player types a text, most keys raise none.

namespace {

bool IsWriting() {
    return Input::IsTyping();
}
bool IsKeyHeld(Key key) {
    return !IsWriting() && Input::IsHeld(key);
}
bool WasKeyPressed(Key key) {
    return !IsWriting() && Input::WasPressed(key);
}
bool HasSomethingToClose() {  // if there is nothing, Escape opens the pause
    return GamepadGUIController::instance && GamepadGUIController::instance->WasAnyPanelOpen();
}
// Whether the player can choose something in a menu, a list or a popup over the house. The arrow keys then
// move that choice, and not the camera.
bool DoArrowsMoveChoice() {
    if (!Game::instance || !HasSomethingToClose()) return false;
    const UICircularMenu* const menu = UISpawner::GetActiveMenu();
    const bool isMessage =
        menu && !menu->HasOption() && GamepadGUIController::instance->IsPanelActive(&menu->GetObject());
    return !isMessage;
}
float KeyAxis(Key plus, Key minus) {
    return float(IsKeyHeld(plus)) - float(IsKeyHeld(minus));
}

// This frame's length in 60ths of a second, so that held keys move the camera equally fast at any frame rate.
float HeldFrames() {
    return 60 * Time::RealDelta();
}

template <class Event>
void RaiseIf(const Event& event, bool condition) {
    if (condition) event.Raise();
}

template <class Event>
void RaiseHalves(const Event& event, float right, float up) {
    event.Raise(up, -up, -right, right);
}

}  // namespace

void InputEventManager::SendInputEvent(EInputEvent event) {
    const InputInterface& pad = *input;
    const auto down = [&](PadKey button) { return !IsWriting() && pad.GetButtonDown(button); };
    const vec2 left(pad.GetAxis(Axis::HorizontalLeft), pad.GetAxis(Axis::VerticalLeft));
    const vec2 right = DoArrowsMoveChoice()
                           ? vec2(0)
                           : vec2(pad.GetAxis(Axis::HorizontalRight), pad.GetAxis(Axis::VerticalRight));
    const vec2 cross(pad.GetAxis(Axis::HorizontalDPad), pad.GetAxis(Axis::VerticalDPad));
    switch (event) {
        case EInputEvent::EE_CAMERA_MOVE:
            if (!OnCameraMove.HasListeners()) return;
            if (!IsGamePadControlled) return MoveCamera();
            if (right != vec2(0) && !pad.GetButton(PadKey::R1))
                OnCameraMove.Raise(right.x * cameraMoveFactor * HeldFrames(),
                                   right.y * cameraMoveFactor * HeldFrames());
            return;
        case EInputEvent::EE_CAMERA_ROTATE:
            if (!OnCameraRotate.HasListeners()) return;
            if (!IsGamePadControlled) return RotateCamera();
            if (right != vec2(0) && pad.GetButton(PadKey::R1))
                OnCameraRotate.Raise(right.x * cameraRotateFactor * HeldFrames(),
                                     right.y * cameraRotateFactor * HeldFrames());
            return;
        case EInputEvent::EE_CAMERA_ZOOM:
            if (!OnCameraZoom.HasListeners()) return;
            if (!IsGamePadControlled) return ZoomCamera();
            if (const float zoom = pad.GetAxis(Axis::R2); zoom != 0)
                OnCameraZoom.Raise(zoom * cameraZoomFactor * HeldFrames());
            return;
        case EInputEvent::EE_CAMERA_CENTER:
            return RaiseIf(OnCameraCenter, WasKeyPressed(Key::Home) || down(PadKey::R3));
        case EInputEvent::EE_TIME_SPEED_TOGGLE:
            RaiseIf(OnSpeedToggle, down(PadKey::L3));
            if (WasKeyPressed(Key::Digit1) || WasKeyPressed(Key::Keypad1)) OnSpeedChange.Raise(1);
            if (WasKeyPressed(Key::Digit2) || WasKeyPressed(Key::Keypad2)) OnSpeedChange.Raise(2);
            return RaiseIf(OnSpeedPauseToggle, WasKeyPressed(Key::Space) || WasKeyPressed(Key::Keypad0));
        case EInputEvent::EE_MOUSE_MOVE:
            return RaiseIf(OnMouseMove, !IsGamePadControlled);
        case EInputEvent::EE_GAMEPAD_MOVE:
            if (IsGamePadControlled && left != vec2(0))
                OnGamepadMove.Raise(left.x * mouseMoveFactor, left.y * mouseMoveFactor);
            return;
        case EInputEvent::EE_MOUSE_IS_STOP:
            return RaiseIf(OnMouseIsStop, left == vec2(0));
        case EInputEvent::EE_START:
            return RaiseIf(OnStart,
                           down(PadKey::Start) || (WasKeyPressed(Key::Escape) && !HasSomethingToClose()));
        case EInputEvent::EE_HUD_MENU:
            return RaiseIf(OnHUDMenu, down(PadKey::Alt2));
        case EInputEvent::EE_HUD_OPTION:
            for (const auto& [key, option] :
                 {std::pair(Key::P, HUDOptions::Profile), std::pair(Key::T, HUDOptions::Talents),
                  std::pair(Key::L, HUDOptions::Cards), std::pair(Key::C, HUDOptions::Channel),
                  std::pair(Key::K, HUDOptions::Money), std::pair(Key::J, HUDOptions::Missions),
                  std::pair(Key::N, HUDOptions::Bussiness)})
                if (WasKeyPressed(key)) OnHUDOption.Raise(option);
            return;
        case EInputEvent::EE_OK:
            return RaiseIf(OnOK, down(PadKey::Submit));
        case EInputEvent::EE_OKALL: {
            static const VirtualButton submitAll("SubmitAll");
            return RaiseIf(OnOKAll, !IsWriting() && submitAll.WasPressed());
        }
        case EInputEvent::EE_CANCEL:
            return RaiseIf(OnCancel, down(PadKey::Cancel));
        case EInputEvent::EE_ALT_1:
            return RaiseIf(OnAlt1, down(PadKey::Alt1));
        case EInputEvent::EE_ALT_2:
            return RaiseIf(OnAlt2, down(PadKey::Alt2));
        case EInputEvent::EE_TAB_LEFT:
            return RaiseIf(OnTabLeft, down(PadKey::L1) || WasKeyPressed(Key::Q));
        case EInputEvent::EE_TAB_RIGHT:
            RaiseIf(OnTabRight, down(PadKey::R1) || WasKeyPressed(Key::E));
            return RaiseIf(OnContinuosTabRight, pad.GetButton(PadKey::R1));
        case EInputEvent::EE_NAVIGATE:
            if (left != vec2(0)) RaiseHalves(OnNavigate, left.x, left.y);
            return;
        case EInputEvent::EE_NAVIGATE_UI:
            if (!IsWriting()) RaiseHalves(OnNavigateUI, left.x + cross.x, left.y + cross.y);
            return;
        case EInputEvent::EE_NAVIGATE_UI_NORETARD:
            if (left != vec2(0))
                RaiseHalves(OnNavigateUINoRetard, left.x, left.y);
            else if (cross != vec2(0))
                RaiseHalves(OnNavigateUINoRetard, cross.x, cross.y);
            return;
        case EInputEvent::EE_NAVIGATE_MINIGAME:
            return RaiseHalves(OnNavigateMinigame, left.x, left.y);
        case EInputEvent::EE_PRESS_MINIGAME:
            return RaiseIf(OnPressMinigame, down(PadKey::Submit) || Input::WasPressed(Mouse::Left));
        case EInputEvent::EE_PRESS_MINIGAME_RIGHT:
            return RaiseIf(OnPressMinigameRight, down(PadKey::Cancel) || Input::WasPressed(Mouse::Right));
        case EInputEvent::EE_RELEASE_MINIGAME:
            return RaiseIf(OnReleaseMinigame,
                           pad.GetButtonUp(PadKey::Submit) || Input::WasReleased(Mouse::Left));
        case EInputEvent::EE_ACTION:
            return RaiseIf(OnAction, down(PadKey::Action));
        case EInputEvent::EE_DEBUG10:
            return RaiseIf(OnDebug10, down(PadKey::Back10));
        case EInputEvent::EE_DEBUG11:
            return RaiseIf(OnDebug11, down(PadKey::Back11));
        case EInputEvent::EE_DEBUG12:
            return RaiseIf(OnDebug12, down(PadKey::Back12));
        case EInputEvent::EE_SKIP:
            return RaiseIf(OnSkip, down(PadKey::Alt2) || WasKeyPressed(Key::Escape));
        case EInputEvent::EE_ANY_BUTTON:
            return RaiseIf(OnAnyButton, down(PadKey::Submit) || down(PadKey::Cancel) || down(PadKey::Alt2) ||
                                            down(PadKey::Alt1) || Input::WasAnythingPressed());
        case EInputEvent::EE_CHANGE_PLAYER: {
            RaiseIf(OnPlayerToggle, down(PadKey::L1));
            int slot = 0;
            for (const Key key : {Key::F1, Key::F2, Key::F3, Key::F4, Key::F5}) {
                if (Input::WasPressed(key)) OnPlayerChange.Raise(slot);
                ++slot;
            }
            return;
        }
        case EInputEvent::EE_SHOW_CONTROLSINFO:
            return RaiseIf(OnShowControlsInfo, Input::WasPressed(PadButton::Down));
        case EInputEvent::EE_SHOW_MOBILEPHONE: {
            if (!OnShowMobilePhone.HasListeners()) return;
            const bool byKey = cross.y <= 0 && WasKeyPressed(Key::M);
            if (byKey && UIController::instance && UIController::instance->isMobileActive())
                return UIController::instance->HideScreen(EPopup::Mobile);
            return RaiseIf(OnShowMobilePhone, byKey || cross.y > 0);
        }
        case EInputEvent::EE_FOCUS_ACTIONS:
            return RaiseIf(OnFocusActions, cross.x < 0);
        case EInputEvent::EE_FOCUS_VIDEOS:
            RaiseIf(OnFocusNews, WasKeyPressed(Key::B) || down(PadKey::Alt1));
            return RaiseIf(OnFocusVideos, cross.x > 0 || WasKeyPressed(Key::V));
        case EInputEvent::EE_ACTION_PRESSED:
            return RaiseIf(OnActionPressed, pad.GetButton(PadKey::Action));
        case EInputEvent::EE_CANCEL_CONTEXTUAL:
            return RaiseIf(OnCancelContextual, Input::WasReleased(Mouse::Right));
    }
}

// ---- Moving the camera with mouse and keys.

void InputEventManager::MoveCamera() const {
    const float speed = Input::IsShiftHeld() ? 2 : 1;
    // The letters move the camera even while the arrow keys move a choice, because no list uses them.
    vec2 way(KeyAxis(Key::D, Key::A), KeyAxis(Key::W, Key::S));
    if (!IsWriting() && !DoArrowsMoveChoice())
        way = {input->GetAxis(Axis::HorizontalLeft), input->GetAxis(Axis::VerticalLeft)};
    const float held = speed * cameraMoveFactor * HeldFrames();
    if (way != vec2(0)) OnCameraMove.Raise(way.x * held, way.y * held);
    if (!Input::IsHeld(Mouse::Right) || GetAltKey() || Input::IsControlHeld()) return;
    const vec2 drag = MouseDrag() * cameraMoveFactor * 1.5f * speed;
    OnCameraMove.Raise(-drag.x, -drag.y);
}

void InputEventManager::RotateCamera() const {
    const float around = KeyAxis(Key::E, Key::Q), over = Input::IsControlHeld() ? KeyAxis(Key::Z, Key::X) : 0;
    if (around != 0 || over != 0)
        OnCameraRotate.Raise(around * cameraRotateFactor * HeldFrames(),
                             over * cameraRotateFactor * HeldFrames());
    if (!Input::IsHeld(Mouse::Middle) && !(Input::IsHeld(Mouse::Right) && GetAltKey())) return;
    const vec2 drag = MouseDrag() * cameraRotateFactor;
    OnCameraRotate.Raise(-drag.x, -drag.y);
}

void InputEventManager::ZoomCamera() const {
    float zoom = 0;
    if (Input::IsControlHeld())
        zoom = Input::IsHeld(Mouse::Right) ? MouseDrag().y : 0;
    else
        zoom = float(IsKeyHeld(Key::Z) || Input::IsHeld(Key::KeypadPlus)) -
               float(IsKeyHeld(Key::X) || Input::IsHeld(Key::KeypadMinus));
    if (zoom != 0) OnCameraZoom.Raise(zoom);
    if (const float wheel = Input::Scroll().y; wheel != 0 && !Pointer::IsOverInterface())
        OnCameraZoom.Raise(wheel);
}

vec2 InputEventManager::MouseDrag() {
    static const VirtualAxis x("Mouse X"), y("Mouse Y");
    return {x.Value(), y.Value()};
}

bool InputEventManager::GetAltKey() const {
    return Input::IsHeld(Key::LeftAlt) || Input::IsHeld(Key::LeftCommand);
}

void InputEventManager::SetCameraMoveOffset(float x, float y) {
    if (DoArrowsMoveChoice()) return;
    constexpr float least = .000001f;
    const float held = cameraMoveFactor * .0625f * HeldFrames();
    if (std::abs(x) > least || std::abs(y) > least) OnCameraMove.Raise(x * held, y * held);
}

// ---- Playing with mouse and keys, or with a gamepad.

void InputEventManager::UsePad(GamepadPlatformType kind) {
    using enum GamepadPlatformType;
    currentPlatformType = kind;
    if (kind == PS4)
        KeyHint::NamePadButtons({{"A", "✕"},
                                 {"B", "○"},
                                 {"X", "□"},
                                 {"Y", "△"},
                                 {"LB", "L1"},
                                 {"RB", "R1"},
                                 {"LT", "L2"},
                                 {"RT", "R2"},
                                 {"Start", "Options"},
                                 {"Back", "Share"}});
    else if (kind == SwitchPro || kind == SwitchJoycon)
        KeyHint::NamePadButtons(
            {{"LB", "L"}, {"RB", "R"}, {"LT", "ZL"}, {"RT", "ZR"}, {"Start", "+"}, {"Back", "-"}});
    else
        KeyHint::NamePadButtons({});
}

void InputEventManager::ChangeGamepadControl(bool newState, bool save) {
    PlayerPrefsCustom::SetInt("IS_GAMEPAD_CONTROLLED", newState);
    IsGamePadControlled = newState;
    UsePad(newState ? GetGamepadPlatformType() : GamepadPlatformType::None);
    Input::ShowCursor(!newState);
    if (save) PlayerPrefsCustom::Save();
}

bool InputEventManager::WasPadPressed() {
    return std::ranges::any_of(AllOf<PadButton>(), [](const EnumMember& button) {
        return Input::WasPressed(PadButton(button.value));
    });
}
bool InputEventManager::IsHandMoving() {
    const auto isPushed = [](const EnumMember& axis) { return Input::Value(PadAxis(axis.value)) != 0; };
    return Input::PointerMovement() != vec2(0) || Input::Scroll() != vec2(0) || Input::WasAnythingPressed() ||
           WasPadPressed() || std::ranges::any_of(AllOf<PadAxis>(), isPushed);
}
// A mouse that only passes over the game on its way to another window moves, but isn't there for the game.
bool InputEventManager::IsHandOnGame() {
    return Devices::HasFocus() && IsHandMoving();
}
bool InputEventManager::HasGamepadAvailable() {
    return !GetFirstActiveJoystickName().empty() || Focus::IsPadInUse() || WasPadPressed();
}

void InputEventManager::ConfigureInputFirstExecution() {
    IsGamePadControlled = HasGamepadAvailable() && PlayerPrefsCustom::GetInt("IS_GAMEPAD_CONTROLLED") == 1;
    UsePad(IsGamePadControlled ? GetGamepadPlatformType() : GamepadPlatformType::None);
    Input::ShowCursor(!IsGamePadControlled);
}

GamepadPlatformType InputEventManager::GetGamepadPlatformType() {
    const std::string name = Lower(GetFirstActiveJoystickName());
    const auto has = [&](std::string_view part) { return name.find(part) != std::string::npos; };
    if (has("joy-con")) return GamepadPlatformType::SwitchJoycon;
    if (has("switch") || has("nintendo")) return GamepadPlatformType::SwitchPro;
    if (has("ps3") || has("ps4") || has("ps5") || has("dualshock") || has("dualsense"))
        return GamepadPlatformType::PS4;
    if (has("steam")) return GamepadPlatformType::Steam;
    return GamepadPlatformType::Xbox;  // most other gamepads name their buttons like this one
}

std::string InputEventManager::GetFirstActiveJoystickName() {
    for (std::string& name : Input::JoystickNames())
        if (!name.empty()) return std::move(name);
    return {};
}

// ---- A message that stays until it is closed.

void InputEventManager::ShowAlert(std::string_view text, bool hasbutton, std::function<void()> accept) {
    HideAlert();
    alert_ = World::Get().Instantiate("Prefabs/Alert");
    alert_->FindComponent<Popup>()->Say(text);
    SceneObject& button = alert_->Need("Accept");
    button.SetActive(hasbutton);
    alertClicked_ =
        button.NeedComponent<platform::Button>().clicked.Subscribe([this, accept = std::move(accept)] {
            HideAlert();
            if (accept) accept();
        });
}

void InputEventManager::HideAlert() {
    if (alert_) alert_->Destroy();
    alert_ = nullptr;
}
