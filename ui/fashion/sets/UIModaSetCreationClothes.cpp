#include "ui/fashion/sets/UIModaSetCreationClothes.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCreationClothes)

void UIModaSetCreationClothes::SetUp() {
    UNBUILT;
}
void UIModaSetCreationClothes::Init(UIModaSetCreation& screen) {
    UNBUILT;
}
void UIModaSetCreationClothes::Show() {
    UNBUILT;
}
void UIModaSetCreationClothes::Hide() {
    UNBUILT;
}
void UIModaSetCreationClothes::PopulateList(ClothType type, platform::Ref<UINavigationButton> tabButton) {
    UNBUILT;
}
void UIModaSetCreationClothes::ShowNewBox(DAO::Cloth_item& cloth, bool interactable) {
    UNBUILT;
}
void UIModaSetCreationClothes::SelectCloth(DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIModaSetCreationClothes::RemoveCloth(ClothType type) {
    UNBUILT;
}
void UIModaSetCreationClothes::SetClothCheck(ClothType type, bool shown) {
    UNBUILT;
}
void UIModaSetCreationClothes::CheckNextStep(DAO::Moda_set* set) {
    UNBUILT;
}
void UIModaSetCreationClothes::PreviewCloth(DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIModaSetCreationClothes::ClearPreviewCloth() {
    UNBUILT;
}
void UIModaSetCreationClothes::OpenMakeupPanel() {
    UNBUILT;
}
DAO::Moda_set* UIModaSetCreationClothes::SelectMakeup(const DAO::Moda_makeup_data* makeup) {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreationClothes::PreviewMakeup(const DAO::Moda_makeup_data* makeup) {
    return UNBUILT;
}
void UIModaSetCreationClothes::ClearPreviewMakeup() {
    UNBUILT;
}
void UIModaSetCreationClothes::NextStep() {
    UNBUILT;
}
void UIModaSetCreationClothes::OnLeftTab() {
    UNBUILT;
}
void UIModaSetCreationClothes::OnRightTab() {
    UNBUILT;
}
std::vector<DAO::Cloth_item*> UIModaSetCreationClothes::GetPurchasedClothsOf(ClothType type) const {
    return UNBUILT;
}
bool UIModaSetCreationClothes::DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const {
    return UNBUILT;
}
