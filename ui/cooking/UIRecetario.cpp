#include "ui/cooking/UIRecetario.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIRecetario)

void UIRecetario::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIRecetario::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIRecetario::FillData() {
    UNBUILT;
}
void UIRecetario::InstantiateAll() {
    UNBUILT;
}
void UIRecetario::FilterCategory(int gastronomiaId) {
    UNBUILT;
}
void UIRecetario::enableTexts(bool atleastone, int type) {
    UNBUILT;
}
void UIRecetario::RBClick() {
    UNBUILT;
}
void UIRecetario::LBClick() {
    UNBUILT;
}
void UIRecetario::onClickClose() {
    UNBUILT;
}
