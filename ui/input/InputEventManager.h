// The one place where the game reads keys, mouse and gamepad. Each frame it raises events:
//     cancel_ = InputEventManager::OnCancel.Subscribe([this] { OnButtonClose(); });
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/HUDOptions.h"
#include "ui/input/EInputEvent.h"
#include "ui/input/GamepadPlatformType.h"
#include "ui/input/InputInterface.h"

class InputEventManager : public platform::Component {
public:
    using Event = platform::Event<>;
    using Direction = platform::Event<float, float>;               // right, up
    using HalfAxes = platform::Event<float, float, float, float>;  // up, down, left, right

    static platform::Ref<InputEventManager> instance;
    static bool IsGamePadControlled;  // played with a gamepad, not with pointer and keys
    static GamepadPlatformType currentPlatformType;
    static bool blockInput;  // nothing is raised while it is set

    // ---- Camera and time
    static Direction OnCameraMove, OnCameraRotate;
    static platform::Event<float> OnCameraZoom;
    static Event OnCameraCenter;
    static Event OnSpeedToggle, OnSpeedPauseToggle;
    static platform::Event<int> OnSpeedChange;  // 1 or 2
    // ---- Pointer
    static Event OnMouseMove, OnMouseIsStop;
    static Direction OnGamepadMove;
    // ---- HUD
    static Event OnHUDMenu, OnStart, OnShowControlsInfo, OnShowMobilePhone, OnFocusActions, OnFocusVideos,
        OnFocusNews;
    static platform::Event<HUDOptions> OnHUDOption;
    static Event OnPlayerToggle;
    static platform::Event<int> OnPlayerChange;  // 0 to 4
    // ---- Screens
    static Event OnOK, OnOKAll, OnCancel, OnAlt1, OnAlt2, OnTabLeft, OnTabRight, OnContinuosTabRight;
    static Event OnSkip, OnAnyButton, OnCancelContextual;
    static HalfAxes OnNavigate, OnNavigateUI, OnNavigateUINoRetard;
    // ---- Minigames and the world
    static HalfAxes OnNavigateMinigame;
    static Event OnPressMinigame, OnPressMinigameRight, OnReleaseMinigame;
    static Event OnAction, OnActionPressed;
    // ---- Developers, gamepads
    static Event OnDebug10, OnDebug11, OnDebug12;
    static Event OnGamepadDisconected, OnGamepadReconnected;

    static constexpr float cameraMoveFactor = 1 / 24.f, cameraRotateFactor = .0625f, cameraZoomFactor = .5f,
                           mouseMoveFactor = 16;

    static void SetCameraMoveOffset(float x, float y);
    static void ChangeGamepadControl(bool newState, bool save);
    static bool WasPadPressed();  // any button of it, in this frame
    static bool IsHandMoving();   // on mouse, keys or gamepad, in this frame
    static bool IsHandOnGame();   // the same, but false while the player is in another window
    static bool HasGamepadAvailable();
    static void ConfigureInputFirstExecution();
    static GamepadPlatformType GetGamepadPlatformType();
    static void UsePad(GamepadPlatformType kind);  // and its names for the buttons
    static std::string GetFirstActiveJoystickName();

    void ShowAlert(std::string_view text, bool hasbutton, std::function<void()> accept);
    void HideAlert();
    bool GetAltKey() const;
    void SendInputEvent(EInputEvent event);

    void Awake() override;
    void Update() override;

private:
    void MoveCamera() const;
    void RotateCamera() const;
    void ZoomCamera() const;
    static platform::vec2 MouseDrag();
    std::unique_ptr<InputInterface> input;
    platform::Ref<platform::SceneObject> alert_;
    platform::Subscription alertClicked_;
};
