// Reads the buttons and axes that assets/input.txt describes, and notices when a gamepad comes or goes.
#pragma once
#include <vector>

#include "platform/input/VirtualInput.h"
#include "ui/input/InputInterface.h"

class InputInterfaceDefault : public InputInterface {
public:
    InputInterfaceDefault();
    void Initialize(OnGamepadDisconnected lost, OnGamepadReconected found) override;
    void UpdateState() override;
    bool GetButtonDown(InputButton button) const override {
        return buttons_[std::size_t(button)].WasPressed();
    }
    bool GetButtonUp(InputButton button) const override {
        return buttons_[std::size_t(button)].WasReleased();
    }
    bool GetButton(InputButton button) const override { return buttons_[std::size_t(button)].IsHeld(); }
    float GetAxis(InputAxis axis) const override { return axes_[std::size_t(axis)].Value(); }

private:
    std::vector<platform::VirtualButton> buttons_;
    std::vector<platform::VirtualAxis> axes_;
    bool isGamepadConnected = false;
    float gamepadConnectedtimer = 1;  // real seconds until it looks again
    OnGamepadDisconnected disCallback;
    OnGamepadReconected recCallback;
};
