#include "ui/hud/HoverFold.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(HoverFold, handle)

static constexpr float staysOpen = .25f;  // seconds: the way over a gap doesn't close it
static constexpr std::string_view closing = "closing";

bool HoverFold::IsOpen() const {
    const auto& navigator = GamepadGUIController::instance;
    return isOpen_ || (navigator && navigator->IsPanelActive(&GetObject()));
}

void HoverFold::Update() {
    isOpen_ = isPointedAt_ && (isOpen_ || !handle || handle->IsHovered());
}

void HoverFold::OnPointerEnter(PointerEvent&) {
    CancelCalls(closing);
    isPointedAt_ = true;
}
void HoverFold::OnPointerExit(PointerEvent&) {
    CallLater(staysOpen, [this] { isPointedAt_ = false; }, closing);
}
