#include "ui/hud/HoverFold.h"

#include <utility>

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(HoverFold, handle)

bool HoverFold::IsOpen() const {
    const auto& navigator = GamepadGUIController::instance;
    return isOpen_ || (navigator && navigator->IsPanelActive(&GetObject()));
}

// The pointer has opened this part before the first click, so that click leaves it open. A later click closes
// it, because on a touch screen the pointer can't move away.
void HoverFold::Awake() {
    if (handle)
        Listen(handle->clicked, [this] {
            const double now = Time::RealNow(), last = std::exchange(clickedAt_, now);
            isPutAway_ = isOpen_ && last > 0 && now - last > Pointer::slowDoubleClick;
            hasCome_ = true;
        });
}

void HoverFold::OnEnable() {
    pointer_ = Input::PointerPosition();
}

bool HoverFold::HasPointerCome() {
    const vec2 before = std::exchange(pointer_, Input::PointerPosition());
    if (!std::exchange(isOnHandle_, handle->IsHovered()))
        hasCome_ = !handle->GetScreenRect().Contains(before);
    return isOnHandle_ && hasCome_;
}

void HoverFold::Update() {
    constexpr double staysOpen = .3;  // seconds, so that crossing a small gap doesn't close it
    const double now = Time::RealNow();
    const bool isWanted = handle ? HasPointerCome() || (isOpen_ && isPointedAt_) : isPointedAt_;
    if (isWanted)
        closesAt_ = now + staysOpen;
    else
        isPutAway_ = false, clickedAt_ = 0;
    isOpen_ = !isPutAway_ && (isWanted || (isOpen_ && now < closesAt_));
}
