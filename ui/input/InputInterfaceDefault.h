// Reads the buttons and axes of assets/input.txt, and notices when a gamepad comes or goes.
#pragma once

#include "ui/input/InputInterface.h"

class InputInterfaceDefault : public InputInterface {
public:
    void Initialize(OnGamepadDisconnected lost, OnGamepadReconected found) override;
    void UpdateState() override;
    bool GetButtonDown(InputButton button) const override;
    bool GetButtonUp(InputButton button) const override;
    bool GetButton(InputButton button) const override;
    float GetAxis(InputAxis axis) const override;

private:
    bool isGamepadConnected = false;
    float gamepadConnectedtimer = 1;  // real seconds until it looks again
    OnGamepadDisconnected disCallback;
    OnGamepadReconected recCallback;
};
