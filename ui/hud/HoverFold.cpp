#include "ui/hud/HoverFold.h"

#include <utility>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(HoverFold, handle)

bool HoverFold::IsOpen() const {
    const auto& navigator = GamepadGUIController::instance;
    return isOpen_ || (navigator && navigator->IsPanelActive(&GetObject()));
}

// Whoever presses at once has come to open it.
void HoverFold::Awake() {
    constexpr double seenFor = .5;  // seconds
    if (handle)
        Listen(handle->clicked, [this] { isPutAway_ = isOpen_ && Time::RealNow() - openedAt_ > seenFor; });
}

void HoverFold::Update() {
    constexpr double staysOpen = .3;  // seconds: the way over a gap doesn't close it
    const double now = Time::RealNow();
    const bool isWanted = handle ? handle->IsHovered() || (isOpen_ && isPointedAt_) : isPointedAt_;
    if (isWanted) closesAt_ = now + staysOpen;
    isPutAway_ = isPutAway_ && isWanted;
    const bool wasOpen = std::exchange(isOpen_, !isPutAway_ && (isWanted || (isOpen_ && now < closesAt_)));
    if (isOpen_ && !wasOpen) openedAt_ = now;
}
