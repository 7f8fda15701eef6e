// The one who points and presses in the kitchen. Each frame it finds the piece under the pointer, once for
// all of them. A press acts on the piece it begins on and, if it was dragged away, on the one where it is let
// go; only the drink machine works as long as it is held. A gamepad's cross jumps from piece to piece. What
// the pointer looks like is decided here, too, while guests are served; else GameCursorController does.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class InteractableView;

class CursorController : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;
    void LateUpdate() override;
    platform::vec3 GetPoint() const { return point_; }  // where the pointer meets the piece under it

private:
    void Press();
    void Release();
    void PointAt(InteractableView* piece);
    void Jump();
    InteractableView* Find();

    bool fire = false;  // a press has just begun
    platform::Ref<InteractableView> under_, pressed_;
    platform::vec3 point_{0};
    bool isHeld_ = false;
};
