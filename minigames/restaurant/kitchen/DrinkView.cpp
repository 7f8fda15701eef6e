#include "minigames/restaurant/kitchen/DrinkView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(DrinkView)

void DrinkView::Init(const std::string&, Node, Callback, Callback, Callback) {
    UNBUILT;
}
void DrinkView::InitUI() {
    UNBUILT;
}
void DrinkView::Update() {
    UNBUILT;
}
void DrinkView::ClickedAction() {
    UNBUILT;
}
void DrinkView::UnClickedAction() {
    UNBUILT;
}
void DrinkView::UIEnable() {
    UNBUILT;
}
void DrinkView::UIDisable() {
    UNBUILT;
}
void DrinkView::SetProgress(float) {
    UNBUILT;
}
