#include "ui/fashion/shows/UIModaCreateCatwalk.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaCreateCatwalk)

void UIModaCreateCatwalk::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaCreateCatwalk::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaCreateCatwalk::FillData() {
    UNBUILT;
}
void UIModaCreateCatwalk::InitializeData() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnClickR() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnClickL() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnDateDropdown() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnBrandToggle() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnModelsDropdown() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnCreateCatwalk() {
    UNBUILT;
}
void UIModaCreateCatwalk::OnButtonClose() {
    UNBUILT;
}
