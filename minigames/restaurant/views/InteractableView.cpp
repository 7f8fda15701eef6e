#include "minigames/restaurant/views/InteractableView.h"

#include "platform/core/Unbuilt.h"

void InteractableView::OnEnable() {
    UNBUILT;
}
void InteractableView::OnDisable() {
    UNBUILT;
}
void InteractableView::LateUpdate() {
    UNBUILT;
}
void InteractableView::Init(const std::string&, Node, Callback, Callback) {
    UNBUILT;
}
void InteractableView::SetOutlineColor(platform::Colour) {
    UNBUILT;
}
void InteractableView::SetOutLine(bool) {
    UNBUILT;
}
bool InteractableView::ClickedOnMe() const {
    return UNBUILT;
}
