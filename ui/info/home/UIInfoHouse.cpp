#include "ui/info/home/UIInfoHouse.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInfoHouse)

void UIInfoHouse::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIInfoHouse::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIInfoHouse::FillData() {
    UNBUILT;
}
void UIInfoHouse::LeftButton() {
    UNBUILT;
}
void UIInfoHouse::RightButton() {
    UNBUILT;
}
void UIInfoHouse::SetHomePageToYourActualhome() {
    UNBUILT;
}
void UIInfoHouse::OnMoveButton() {
    UNBUILT;
}
void UIInfoHouse::OnButtonClose() {
    UNBUILT;
}
