#include "ui/fashion/workshops/UIModaHairStyleWorkSpace.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaHairStyleWorkSpace)

void UIModaHairStyleWorkSpace::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::FillData() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::DefaultScreen() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::SetHairPrice(std::int64_t price) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::LoadSection() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::LBClick() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::RBClick() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::OnButtonClose() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::ResetHairItems() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::ResetVidstarCopy() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::CreateHairItem(DAO::Cloth_item& hair, bool available,
                                              std::string requirement) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::AddHairItem(UIModaSetCreationHairItem& item) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::RemoveHairItem(std::int64_t id) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::SetChosenHair(DAO::Cloth_item& hair) {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::SetChosenColor(const DAO::Cloth_color& colour) {
    UNBUILT;
}
std::int64_t UIModaHairStyleWorkSpace::GetHairStylePrice() const {
    return UNBUILT;
}
void UIModaHairStyleWorkSpace::PurchaseClothPiece() {
    UNBUILT;
}
void UIModaHairStyleWorkSpace::OnPurchaseAnswer(bool result) {
    UNBUILT;
}
bool UIModaHairStyleWorkSpace::AreHairOrBeardDifferentFromTheOriginal() const {
    return UNBUILT;
}
