#include "ui/fashion/sets/UIModaSetCreationResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCreationResult)

void UIModaSetCreationResult::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaSetCreationResult::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaSetCreationResult::FillData() {
    UNBUILT;
}
void UIModaSetCreationResult::SetData(DAO::Moda_set& set, VidstarController& creator) {
    UNBUILT;
}
void UIModaSetCreationResult::InitializeButtons() {
    UNBUILT;
}
void UIModaSetCreationResult::Show() {
    UNBUILT;
}
void UIModaSetCreationResult::Hide() {
    UNBUILT;
}
void UIModaSetCreationResult::OnRandomName() {
    UNBUILT;
}
void UIModaSetCreationResult::OnInputChange(const std::string& text) {
    UNBUILT;
}
void UIModaSetCreationResult::OnButtonNext() {
    UNBUILT;
}
void UIModaSetCreationResult::OnButtonClose() {
    UNBUILT;
}
void UIModaSetCreationResult::FinishCreationProcess() {
    UNBUILT;
}
platform::Routine UIModaSetCreationResult::AnimStars() {
    UNBUILT;
    co_return;
}
