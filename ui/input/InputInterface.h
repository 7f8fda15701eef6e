// The logical buttons and axes of a gamepad, whatever kind it is.
#pragma once
#include <functional>

#include "platform/core/Enum.h"

class InputInterface {
public:
    ENUM_IN_CLASS(InputButton, int, Action, Submit, Cancel, Alt1, Alt2, L1, R1, L3, R3, Back10, Back11,
                  Back12, Start)
    ENUM_IN_CLASS(InputAxis, int, VerticalLeft, HorizontalLeft, VerticalRight, HorizontalRight, VerticalDPad,
                  HorizontalDPad, L2, R2)
    using OnGamepadDisconnected = std::function<void()>;
    using OnGamepadReconected = std::function<void()>;

    virtual ~InputInterface() = default;
    virtual void Initialize(OnGamepadDisconnected lost, OnGamepadReconected found) = 0;
    virtual void UpdateState() = 0;
    virtual bool GetButtonDown(InputButton button) const = 0;
    virtual bool GetButtonUp(InputButton button) const = 0;
    virtual bool GetButton(InputButton button) const = 0;
    virtual float GetAxis(InputAxis axis) const = 0;
};
