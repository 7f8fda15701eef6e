#include "ui/fashion/workshops/UIInkingWorkSpace.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIInkingWorkSpace)

void UIInkingWorkSpace::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIInkingWorkSpace::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIInkingWorkSpace::FillData() {
    UNBUILT;
}
void UIInkingWorkSpace::ChangeSection(int section) {
    UNBUILT;
}
void UIInkingWorkSpace::LBClick() {
    UNBUILT;
}
void UIInkingWorkSpace::RBClick() {
    UNBUILT;
}
void UIInkingWorkSpace::OnButtonClose() {
    UNBUILT;
}
void UIInkingWorkSpace::OnInkButton() {
    UNBUILT;
}
void UIInkingWorkSpace::RenderOnlyUpdateCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned) {
    UNBUILT;
}
void UIInkingWorkSpace::UpdateCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned) {
    UNBUILT;
}
void UIInkingWorkSpace::ResetCloth(DAO::Cloth_item& cloth, DAO::Cloth_owned& owned) {
    UNBUILT;
}
void UIInkingWorkSpace::ActivateInkButtons() {
    UNBUILT;
}
void UIInkingWorkSpace::DeactivateInkButtons() {
    UNBUILT;
}
void UIInkingWorkSpace::OnPurchaseAnswer(int inkingPrice, bool result) {
    UNBUILT;
}
ClothType UIInkingWorkSpace::ParseClothType(int index) {
    return UNBUILT;
}
