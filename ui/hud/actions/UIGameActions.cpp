#include "ui/hud/actions/UIGameActions.h"

#include "characters/machine/OrderQueue.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameActions)

void UIGameActions::SelectNewPlayer() {
    UNBUILT;
}
int UIGameActions::GetNumOrdersInQueue() const {
    return UNBUILT;
}
int UIGameActions::GetVisibleCount() const {
    return UNBUILT;
}
void UIGameActions::EnableFX(bool enable) {
    UNBUILT;
}
void UIGameActions::OnOrderQueued(const std::shared_ptr<OrderQueue>& order) {
    UNBUILT;
}
void UIGameActions::OnOrderEnded(const std::shared_ptr<OrderQueue>& order) {
    UNBUILT;
}
void UIGameActions::OnOrderCancelled(int id) {
    UNBUILT;
}
void UIGameActions::OnOrderPaused() {
    UNBUILT;
}
void UIGameActions::OnOrderResumed(std::int64_t id) {
    UNBUILT;
}
void UIGameActions::Awake() {
    UNBUILT;
}
void UIGameActions::LateUpdate() {
    UNBUILT;
}
