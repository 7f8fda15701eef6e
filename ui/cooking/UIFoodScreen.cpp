#include "ui/cooking/UIFoodScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIFoodScreen)

void UIFoodScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIFoodScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIFoodScreen::FillData() {
    UNBUILT;
}
UIFreezerItemBox* UIFoodScreen::FillBox(const DAO::Food_data& food, int q) {
    return UNBUILT;
}
UIFreezerItemBox* UIFoodScreen::GetBoxItem() {
    return UNBUILT;
}
void UIFoodScreen::OnButtonClose() {
    UNBUILT;
}
void UIFoodScreen::OnButtonStore() {
    UNBUILT;
}
