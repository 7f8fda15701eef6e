#include "minigames/restaurant/kitchen/CookingToolView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CookingToolView)

void CookingToolView::Init(const std::string&, Node, Callback, Callback) {
    UNBUILT;
}
void CookingToolView::InitUI() {
    UNBUILT;
}
void CookingToolView::Update() {
    UNBUILT;
}
void CookingToolView::NotCooking() {
    UNBUILT;
}
void CookingToolView::Cooking() {
    UNBUILT;
}
void CookingToolView::SetProgress(float, bool) {
    UNBUILT;
}
void CookingToolView::OverCooking() {
    UNBUILT;
}
void CookingToolView::Burned() {
    UNBUILT;
}
