#include "ui/input/InputInterfaceDefault.h"

#include "platform/core/Unbuilt.h"

void InputInterfaceDefault::Initialize(OnGamepadDisconnected lost, OnGamepadReconected found) {
    UNBUILT;
}
void InputInterfaceDefault::UpdateState() {
    UNBUILT;
}
bool InputInterfaceDefault::GetButtonDown(InputButton button) const {
    return UNBUILT;
}
bool InputInterfaceDefault::GetButtonUp(InputButton button) const {
    return UNBUILT;
}
bool InputInterfaceDefault::GetButton(InputButton button) const {
    return UNBUILT;
}
float InputInterfaceDefault::GetAxis(InputAxis axis) const {
    return UNBUILT;
}
