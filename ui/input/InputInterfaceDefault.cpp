#include "ui/input/InputInterfaceDefault.h"

#include "platform/core/Time.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

InputInterfaceDefault::InputInterfaceDefault() {
    for (const EnumMember& button : AllOf<InputButton>()) buttons_.emplace_back(button.name);
    for (const std::string_view name : {"Vertical", "Horizontal", "Vertical Right", "Horizontal Right",
                                        "VerticalDPad", "HorizontalDPad", "L2", "R2"})
        axes_.emplace_back(name);
}

void InputInterfaceDefault::Initialize(OnGamepadDisconnected lost, OnGamepadReconected found) {
    disCallback = std::move(lost);
    recCallback = std::move(found);
    isGamepadConnected = !InputEventManager::GetFirstActiveJoystickName().empty();
}

void InputInterfaceDefault::UpdateState() {
    gamepadConnectedtimer -= Time::RealDelta();
    if (gamepadConnectedtimer > 0) return;
    gamepadConnectedtimer = 1;
    const bool isThere = !InputEventManager::GetFirstActiveJoystickName().empty();
    if (std::exchange(isGamepadConnected, isThere) == isThere) return;
    (isThere ? recCallback : disCallback)();
}
