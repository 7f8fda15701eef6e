// A part of the HUD that stays folded until one wants it: it opens while the pointer is on it, and while keys
// and gamepad are in it. Its owner asks, and lays out its widgets accordingly.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
}

class HoverFold : public platform::Component {
public:
    bool IsOpen() const;
    bool IsPointedAt() const { return isPointedAt_; }

    // With one, it opens only there, wherever that stands, and stays open on the rest. A second click
    // there closes it. It doesn't open for a pointer that was there before it, as on the cross of a shop that
    // has just closed.
    platform::Ref<platform::Control> handle;

    void OnPointerEnter(platform::PointerEvent&) override { isPointedAt_ = true; }
    void OnPointerExit(platform::PointerEvent&) override { isPointedAt_ = false; }
    void OnEnable() override;
    void OnDisable() override { isPointedAt_ = isOpen_ = false; }
    void Awake() override;
    void Update() override;

private:
    bool HasPointerCome();

    bool isPointedAt_ = false, isOpen_ = false, isPutAway_ = false, isOnHandle_ = false, hasCome_ = false;
    platform::vec2 pointer_{0};            // where it was in the last frame
    double closesAt_ = 0, clickedAt_ = 0;  // clicked at 0: not since the pointer has come
};
