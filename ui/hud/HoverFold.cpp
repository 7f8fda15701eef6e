#include "ui/hud/HoverFold.h"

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

void HoverFold::Update() {
    constexpr double staysOpen = .3;  // seconds: the way over a gap doesn't close it
    const double now = Time::RealNow();
    const bool isWanted = handle ? handle->IsHovered() || (isOpen_ && isPointedAt_) : isPointedAt_;
    if (isWanted) closesAt_ = now + staysOpen;
    isOpen_ = isWanted || (isOpen_ && now < closesAt_);
}
