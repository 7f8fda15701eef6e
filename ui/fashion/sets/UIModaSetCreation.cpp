#include "ui/fashion/sets/UIModaSetCreation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCreation)

void UIModaSetCreation::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaSetCreation::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaSetCreation::FillData() {
    UNBUILT;
}
void UIModaSetCreation::InitCloth() {
    UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::GetModaSet() {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::GetModaSet(const std::vector<DAO::Cloth_item*>& cloths,
                                             const DAO::Moda_makeup_data* makeup) {
    return UNBUILT;
}
int UIModaSetCreation::SelectedClothsCount() const {
    return UNBUILT;
}
bool UIModaSetCreation::CanAddClothOfType(ClothType type) const {
    return UNBUILT;
}
bool UIModaSetCreation::DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::SelectNewCloth(DAO::Cloth_item& cloth) {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::RemoveCloth(ClothType type) {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::PreviewCloth(DAO::Cloth_item& cloth) {
    return UNBUILT;
}
void UIModaSetCreation::ClearPreview() {
    UNBUILT;
}
DAO::Cloth_item* UIModaSetCreation::GetBasicCloth(ClothType type) const {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::SelectMakeup(const DAO::Moda_makeup_data* makeup) {
    return UNBUILT;
}
DAO::Moda_set* UIModaSetCreation::PreviewMakeup(const DAO::Moda_makeup_data* makeup) {
    return UNBUILT;
}
bool UIModaSetCreation::OpenCreationResult() {
    return UNBUILT;
}
void UIModaSetCreation::StartThinking() {
    UNBUILT;
}
void UIModaSetCreation::EndModaSetAlreadyExisting() {
    UNBUILT;
}
void UIModaSetCreation::OnButtonClose() {
    UNBUILT;
}
void UIModaSetCreation::DefaultScreen() {
    UNBUILT;
}
void UIModaSetCreation::SetUpSections() {
    UNBUILT;
}
