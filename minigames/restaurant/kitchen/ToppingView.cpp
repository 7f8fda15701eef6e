#include "minigames/restaurant/kitchen/ToppingView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ToppingView)

void ToppingView::Init(const std::string&, Node, Callback, Callback) {
    UNBUILT;
}
void ToppingView::InitUI() {
    UNBUILT;
}
void ToppingView::Update() {
    UNBUILT;
}
void ToppingView::EmptyTopping(bool) {
    UNBUILT;
}
void ToppingView::UIEnable() {
    UNBUILT;
}
void ToppingView::UIDisable() {
    UNBUILT;
}
void ToppingView::SetProgress(float) {
    UNBUILT;
}
