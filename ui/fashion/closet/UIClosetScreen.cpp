#include "ui/fashion/closet/UIClosetScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIClosetScreen)

void UIClosetScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIClosetScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIClosetScreen::FillData() {
    UNBUILT;
}
void UIClosetScreen::OnButtonSectionClicked(int section) {
    UNBUILT;
}
void UIClosetScreen::OnButtonClose() {
    UNBUILT;
}
void UIClosetScreen::OnButtonAccept() {
    UNBUILT;
}
void UIClosetScreen::OnButtonCancelParty() {
    UNBUILT;
}
void UIClosetScreen::OnButtonStore() {
    UNBUILT;
}
void UIClosetScreen::XAction() {
    UNBUILT;
}
void UIClosetScreen::YAction() {
    UNBUILT;
}
void UIClosetScreen::LBClick() {
    UNBUILT;
}
void UIClosetScreen::RBClick() {
    UNBUILT;
}
bool UIClosetScreen::checkEvent() {
    return UNBUILT;
}
void UIClosetScreen::UpdateTabsState(int& section) {
    UNBUILT;
}
void UIClosetScreen::UpdateTabsWithEquippedClothes() {
    UNBUILT;
}
bool UIClosetScreen::ClothTypeFromSection(int section, ClothType& type) {
    return UNBUILT;
}
void UIClosetScreen::FillGeneric(ClothType type) {
    UNBUILT;
}
void UIClosetScreen::FillBox(DAO::Cloth_item& item, ClothType type, int boxIndex) {
    UNBUILT;
}
UICCEditorBox* UIClosetScreen::GetBoxItem() {
    return UNBUILT;
}
void UIClosetScreen::emptyList() {
    UNBUILT;
}
