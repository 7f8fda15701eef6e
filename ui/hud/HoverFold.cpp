#include "ui/hud/HoverFold.h"

#include <utility>

#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(HoverFold, handle)

bool HoverFold::IsOpen() const {
    const auto& navigator = GamepadGUIController::instance;
    return isOpen_ || (navigator && navigator->IsPanelActive(&GetObject()));
}

// A click closes this part only if it has been open for a moment; a faster click was meant to open it.
void HoverFold::Awake() {
    constexpr double seenFor = .5;  // seconds
    if (handle)
        Listen(handle->clicked, [this] {
            isPutAway_ = isOpen_ && Time::RealNow() - openedAt_ > seenFor;
            hasCome_ = true;
        });
}

void HoverFold::StayUnseen() {
    openedAt_ = Time::RealNow();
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
    if (isWanted) closesAt_ = now + staysOpen;
    isPutAway_ = isPutAway_ && isWanted;
    const bool wasOpen = std::exchange(isOpen_, !isPutAway_ && (isWanted || (isOpen_ && now < closesAt_)));
    if (isOpen_ && !wasOpen) openedAt_ = now;
}
