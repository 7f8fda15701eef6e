/*
 * Turns touches and mouse events on a button into Press and Release, which the subclasses fill in.
 * Update compares the touches on the button with the last frame, so sliding a finger on or off
 * counts too.
 */
#include "minigames/touch/MinigameBaseHandler.h"

#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(MinigameBaseHandler, buttonType)

void MinigameBaseHandler::Update() {
    const Rect place = GetObject().NeedComponent<Widget>().GetScreenRect();
    const auto isThere = [&](bool isLifted) {
        return std::ranges::any_of(Input::Touches(), [&](const Input::Touch& touch) {
            return (touch.phase == Input::Touch::Phase::Ended) == isLifted && place.Contains(touch.position);
        });
    };
    const bool wasTouched = std::exchange(isTouched_, isThere(false));
    // If a finger lands and lifts within one frame, isTouched_ stays false but an ended touch is
    // found, so Press and Release both run in this frame.
    const bool begins = !wasTouched && (isTouched_ || isThere(true));  // a tap may be shorter than a frame
    if (begins) Press();
    if ((wasTouched || begins) && !isTouched_) Release();
}

static bool IsMouse(const PointerEvent& event) {
    // Update already handles fingers; without this check they would press twice.
    return event.finger < 0;
}
void MinigameBaseHandler::OnPointerDown(PointerEvent& event) {
    if (IsMouse(event)) Press();
}
void MinigameBaseHandler::OnPointerUp(PointerEvent& event) {
    if (IsMouse(event)) Release();
}

void MinigameBaseHandler::WarnOfNoGame(std::string_view game) const {
    LogWarning(game, " null in ", GetObject().name, "type ", NameOf(buttonType));
}
