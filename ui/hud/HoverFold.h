// A part of the HUD that stays folded until one wants it: it opens while the pointer is on it, and while keys
// and gamepad are in it. Its owner asks, and lays out its widgets accordingly.
#pragma once
#include "platform/scene/Component.h"

class HoverFold : public platform::Component {
public:
    bool IsOpen() const;

    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
    void OnDisable() override { isPointedAt_ = false; }

private:
    bool isPointedAt_ = false;
};
