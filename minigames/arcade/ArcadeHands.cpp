/*
 * Merges keys, gamepad, mouse and touch into one state for each frame. The device used last
 * decides whether fingers or the mouse lead, and that choice stays until another one is used.
 */
#include "minigames/arcade/ArcadeHands.h"

#include "platform/input/Input.h"
#include "platform/input/VirtualInput.h"

using namespace platform;
using Input::MouseButton;

void ArcadeHands::Update(bool hasTouchButtons) {
    static const VirtualAxis across("Horizontal"), along("Vertical"), crossAcross("HorizontalDPad"),
        crossAlong("VerticalDPad");
    static const VirtualButton submit("Submit");
    constexpr float dead = .3f;

    stick = {across.Value() + crossAcross.Value(), along.Value() + crossAlong.Value()};
    // Each direction is cut off by itself, so a slight tilt of .2 counts as rest while .5 passes
    // unchanged.
    for (float* const push : {&stick.x, &stick.y})
        if (std::abs(*push) < dead) *push = 0;
    const bool keyActs = submit.IsHeld() || Input::IsHeld(Key::Space);
    if (!Input::Touches().empty())
        areFingers = hasTouchButtons;
    else if (Input::PointerMovement() != vec2(0))
        areFingers = false;
    const bool mouseActs = !areFingers && Input::IsHeld(MouseButton::Left);
    // The exchange yields the state of the frame before, so holding a button sets hasActed just
    // once.
    const bool acted = std::exchange(acts, keyActs || mouseActs);
    hasActed = acts && !acted;

    // Stick, keys and fingers take the lead from the mouse; it gets it back by moving or clicking.
    // Until then a resting mouse gives no pointer.
    if (stick != vec2(0) || keyActs || areFingers)
        pointer.reset();
    else if (pointer || mouseActs || Input::PointerMovement() != vec2(0))
        pointer = Input::PointerPosition();
}
