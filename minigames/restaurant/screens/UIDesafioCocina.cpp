#include "minigames/restaurant/screens/UIDesafioCocina.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIDesafioCocina, UIWindowScreen)

const platform::Colour UIDesafioCocina::lowDifficultyColor = platform::Colour::FromHex("009535");
const platform::Colour UIDesafioCocina::midDifficultyColor = platform::Colour::FromHex("F86929");
const platform::Colour UIDesafioCocina::highDifficultyColor = platform::Colour::FromHex("F93D23");

std::vector<const DAO::Cocina_minijuego_tema_alimento*> UIDesafioCocina::TemaAlimentos() {
    return UNBUILT;
}
void UIDesafioCocina::In(delegate_InFinished) {
    UNBUILT;
}
void UIDesafioCocina::Out(delegate_OutFinished) {
    UNBUILT;
}
void UIDesafioCocina::FillData() {
    UNBUILT;
}
void UIDesafioCocina::OnDisable() {
    UNBUILT;
}
void UIDesafioCocina::InitializeData() {
    UNBUILT;
}
void UIDesafioCocina::DefaultSettings() {
    UNBUILT;
}
void UIDesafioCocina::FillRestauranteData() {
    UNBUILT;
}
void UIDesafioCocina::fillPredefinedInfo() {
    UNBUILT;
}
void UIDesafioCocina::fillSavedInfo() {
    UNBUILT;
}
void UIDesafioCocina::setNotAssisting() {
    UNBUILT;
}
bool UIDesafioCocina::IsRecVideoOn() const {
    return UNBUILT;
}
void UIDesafioCocina::RBClick() {
    UNBUILT;
}
void UIDesafioCocina::LBClick() {
    UNBUILT;
}
void UIDesafioCocina::loadLeftside(int) {
    UNBUILT;
}
void UIDesafioCocina::onRestaurantSelected(int) {
    UNBUILT;
}
void UIDesafioCocina::onDateChanged() {
    UNBUILT;
}
void UIDesafioCocina::setDayTopic(int) {
    UNBUILT;
}
void UIDesafioCocina::onOpenBoxPlato(int) {
    UNBUILT;
}
void UIDesafioCocina::onPlatoSelected(int) {
    UNBUILT;
}
void UIDesafioCocina::onClosePlatoBox() {
    UNBUILT;
}
void UIDesafioCocina::onOpenWaterBox() {
    UNBUILT;
}
void UIDesafioCocina::onWaterSelected(bool) {
    UNBUILT;
}
void UIDesafioCocina::onCloseWater() {
    UNBUILT;
}
void UIDesafioCocina::recalculatePatience() {
    UNBUILT;
}
void UIDesafioCocina::checkDifficulty() {
    UNBUILT;
}
void UIDesafioCocina::checkNextStep() {
    UNBUILT;
}
void UIDesafioCocina::onClickNextStep() {
    UNBUILT;
}
void UIDesafioCocina::onClickBack() {
    UNBUILT;
}
void UIDesafioCocina::initStep2() {
    UNBUILT;
}
void UIDesafioCocina::collabSelected(Cook, int) {
    UNBUILT;
}
void UIDesafioCocina::collabSelectionDeleted(int) {
    UNBUILT;
}
void UIDesafioCocina::checkCreateDesafio() {
    UNBUILT;
}
void UIDesafioCocina::CloseOtherCollabselectors(UIDesafioCocinaColab*) {
    UNBUILT;
}
void UIDesafioCocina::onClickCreateDesafio() {
    UNBUILT;
}
void UIDesafioCocina::updatePredefined() {
    UNBUILT;
}
void UIDesafioCocina::ButtonClose() {
    UNBUILT;
}
