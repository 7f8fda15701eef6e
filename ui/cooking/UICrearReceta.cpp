#include "ui/cooking/UICrearReceta.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UICrearReceta)

platform::Ref<platform::SceneObject> UICrearReceta::itemBeingDragged;

void UICrearReceta::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICrearReceta::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICrearReceta::FillData() {
    UNBUILT;
}
void UICrearReceta::DefaultUI() {
    UNBUILT;
}
void UICrearReceta::onClickClose() {
    UNBUILT;
}
void UICrearReceta::CloseAll() {
    UNBUILT;
}
void UICrearReceta::OnAlt1() {
    UNBUILT;
}
void UICrearReceta::ActiveGastronomyBoxes() {
    UNBUILT;
}
void UICrearReceta::GastronomiaSelection(int selection) {
    UNBUILT;
}
void UICrearReceta::SetIconAndColorGastronomy() {
    UNBUILT;
}
std::string UICrearReceta::getGastronomyText(int gastronomia) const {
    return UNBUILT;
}
void UICrearReceta::IngredientsStep() {
    UNBUILT;
}
void UICrearReceta::ResetIngredientsStep() {
    UNBUILT;
}
void UICrearReceta::FillStoreOfFood() {
    UNBUILT;
}
void UICrearReceta::FillIngredientSelected() {
    UNBUILT;
}
void UICrearReceta::FillSlotsLineas() {
    UNBUILT;
}
bool UICrearReceta::CheckPesos() {
    return UNBUILT;
}
void UICrearReceta::DrawLines() {
    UNBUILT;
}
void UICrearReceta::CheckIngredientsFull() {
    UNBUILT;
}
void UICrearReceta::liberateblock() {
    UNBUILT;
}
bool UICrearReceta::CheckMinimoIngredientes() const {
    return UNBUILT;
}
void UICrearReceta::ResultStep() {
    UNBUILT;
}
DAO::Cocina_receta* UICrearReceta::GenerarReceta() {
    return UNBUILT;
}
int UICrearReceta::ResultadoReceta(const DAO::Cocina_receta& receta) const {
    return UNBUILT;
}
void UICrearReceta::FillResultData() {
    UNBUILT;
}
void UICrearReceta::FillResultColabData(DAO::Cocina_receta& receta) {
    UNBUILT;
}
void UICrearReceta::HideBackButton() {
    UNBUILT;
}
void UICrearReceta::ShowAnimStarts(int ratingStar) {
    UNBUILT;
}
platform::Routine UICrearReceta::AnimStars(int ratingStar) {
    UNBUILT;
    co_return;
}
void UICrearReceta::CheckSaveButton() {
    UNBUILT;
}
void UICrearReceta::ButtonNewRandomName() {
    UNBUILT;
}
void UICrearReceta::StartThinking() {
    UNBUILT;
}
void UICrearReceta::RecetaSave() {
    UNBUILT;
}
void UICrearReceta::SaveCollabRecipe() {
    UNBUILT;
}
void UICrearReceta::DestroyTemporalObjects(std::vector<platform::Ref<platform::SceneObject>>& objects) {
    UNBUILT;
}
platform::Colour UICrearReceta::ShowQuality(int quality) const {
    return UNBUILT;
}
