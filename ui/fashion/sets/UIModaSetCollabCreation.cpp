#include "ui/fashion/sets/UIModaSetCollabCreation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCollabCreation)

void UIModaSetCollabCreation::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaSetCollabCreation::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaSetCollabCreation::FillData() {
    UNBUILT;
}
void UIModaSetCollabCreation::SetData(PlayerStateManager& character) {
    UNBUILT;
}
void UIModaSetCollabCreation::UpdateCostValues() {
    UNBUILT;
}
void UIModaSetCollabCreation::OnStyleChange(int value) {
    UNBUILT;
}
void UIModaSetCollabCreation::OnBrandChange(int value) {
    UNBUILT;
}
void UIModaSetCollabCreation::OnSeasonChange(int value) {
    UNBUILT;
}
void UIModaSetCollabCreation::OnBudgetChange(int value) {
    UNBUILT;
}
void UIModaSetCollabCreation::OnClothChange(int value) {
    UNBUILT;
}
void UIModaSetCollabCreation::OnButonCreate() {
    UNBUILT;
}
void UIModaSetCollabCreation::StartCreation() {
    UNBUILT;
}
void UIModaSetCollabCreation::CloseButton() {
    UNBUILT;
}
